/** Files by their asset path, such as "res/atlas/comp.atlas". */
export type Files = Record<string, Uint8Array | string>;

/**
 * Makes one file, or a few that belong together. The build runs all recipes in the default exports (lists) of files
 * under `art/` whose names end in "recipes.ts".
 */
export interface Recipe<Plan = unknown> {
  /** Asset paths of its files. The first one identifies the recipe. */
  files: readonly string[];
  /** Paths of the pictures inside its files, for atlases. */
  frames?: readonly string[];
  /**
   * Everything that determines the files, as plain data that is fast to compute. The files are kept while it is
   * unchanged. A recipe without a plan runs again whenever its module or an import changes.
   */
  plan?(): Plan;
  make(plan: Plan): Files | Promise<Files>;
}

/** A recipe that depends only on the code and data of its module, such as a sound. */
export const file = (address: string, make: () => Uint8Array | string | Promise<Uint8Array | string>): Recipe => ({
  files: [address],
  make: async () => ({ [address]: await make() }),
});

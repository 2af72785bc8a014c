/** Files by the address under which the client asks for them, such as "res/atlas/comp.atlas". */
export type Files = Record<string, Uint8Array | string>;

/**
 * Makes one file, or a few that belong together. The build finds recipes as the default exports, lists, of all files
 * under `art/` whose names end in "recipes.ts".
 */
export interface Recipe<Plan = unknown> {
  /** The addresses of its files; the first names the recipe. */
  files: readonly string[];
  /** Paths of the pictures inside its files, for atlases. */
  frames?: readonly string[];
  /**
   * Everything that the files are made from, as plain data and quick to work out. While it stays the same, the files
   * are kept. A recipe without a plan is made anew whenever its module, or anything that this imports, changes.
   */
  plan?(): Plan;
  make(plan: Plan): Files | Promise<Files>;
}

/** A recipe whose files depend on nothing but the code and data of its module, such as a sound. */
export const file = (address: string, make: () => Uint8Array | string | Promise<Uint8Array | string>): Recipe => ({
  files: [address],
  make: async () => ({ [address]: await make() }),
});

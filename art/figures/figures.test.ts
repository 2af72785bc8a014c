/*
 * Holds the figures' skeletons against the game tables. The recipes are indexed by the path of
 * their first output, a path from the tables is looked up there, and its plan yields names of
 * motions, bones and parts. Fights need a full set of these, while buildings, signs and the story
 * need one animation.
 */
import { expect, test } from 'vitest';
import { artOfTables } from '../../scripts/tables/artOfTables.ts';
import { ACTIONS, PLAYER_ACTION } from '../../scripts/tables/names/actions.ts';
import { AVATARS } from '../../scripts/tables/names/species.ts';
import type { SkeletonData } from '../../src/engine/formats.ts';
import signs from '../effects/signs.recipes.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import story from '../story/recipes.ts';
import village from '../village/recipes.ts';
import { type Build, JOINTS } from './joints.ts';
import { MOTIONS } from './motions.ts';
import figures from './recipes.ts';
import type { Part } from './rig.ts';

interface Plan {
  skeleton: Pick<SkeletonData, 'bones' | 'slots' | 'animations' | 'shared'>;
  parts: Part[];
}

const address = ({ files }: Recipe) => files[0] ?? '';
/**
 * On a duplicate path the later recipe wins, so the order of the four lists matters.
 */
const skeletons = new Map([...figures, ...village, ...story, ...signs].map((recipe) => [address(recipe), recipe]));
const planOf = (file: string) => skeletons.get(file)?.plan?.() as Plan | undefined;

const builds = Object.keys(JOINTS) as Build[];
/** Motions of the file itself and of the one that it shares with others. */
function motionsOf({ skeleton: { animations, shared } }: Plan): string[] {
  // A `shared` of "biped.json" brings in the motions of biped; without a match, just the file's
  // own animations count.
  const build = builds.find((name) => shared === `${name}.json`);
  return [...Object.keys(animations), ...Object.keys(build ? MOTIONS[build] : {})];
}

const inFights = ['wait', 'move', 'attack', 'damage', 'die'];
const places = [1, 2, 3, 4, 5].map((number) => `effectPos${number}`);

test('whoever fights has the motions, the places for effects and all parts', () => {
  const keepers = AVATARS.map(({ model }) => `res/outside/spine/role/${model}.sk`);
  const fighters = artOfTables.filter((path) => path.endsWith('.sk'));
  const faults = [...fighters, ...keepers].flatMap((file) => {
    const plan = planOf(file);
    if (!plan) return [`${file} has no recipe`];
    const { bones, slots } = plan.skeleton;
    const actions = keepers.includes(file) ? [PLAYER_ACTION] : ['z_z_dengchangdongzuo', ...Object.keys(ACTIONS)];
    const names = [...motionsOf(plan), ...bones.map(({ name }) => name), ...plan.parts.map(({ name }) => name)];
    // A slot without a part needs a part named like its bone.
    const needed = [...inFights, ...actions, ...places, ...slots.flatMap(({ part, bone }) => [part ?? bone, bone])];
    return needed.filter((name) => !names.includes(name)).map((name) => `${file} lacks ${name}`);
  });
  expect(faults).toEqual([]);
  // An empty list would yield no faults, so the count keeps the test from passing on nothing.
  expect(fighters.length).toBeGreaterThan(190);
});

test('buildings, signs and the story play "animation"', () => {
  // The lookahead skips paths under spine/role, whose figures the test above covers.
  const files = [...skeletons.keys()].filter((file) => /spine\/(?!role).*\.sk$/.test(file));
  expect(files.length).toBeGreaterThan(18);
  expect(files.filter((file) => !planOf(file)?.skeleton.animations.animation)).toEqual([]);
});

/*
 * Exports the talent screen in an object keyed by its name.
 */
import { roleSkillMain } from './roleSkillMain';

export default { roleSkillMain };

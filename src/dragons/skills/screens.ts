/*
 * Gathers the four skill screens in one default export, keyed by their class names.
 */
import { SkillAdvancedMediator } from './SkillAdvancedMediator';
import { SkillAdvancedNoticeMediator } from './SkillAdvancedNoticeMediator';
import { SkillResetMediator } from './SkillResetMediator';
import { SkillStudyMediator } from './SkillStudyMediator';

export default { SkillAdvancedMediator, SkillAdvancedNoticeMediator, SkillResetMediator, SkillStudyMediator };

/*
 * Exports the settings screen under the name of its class.
 */
import { SettingMediator } from './SettingMediator';

export default { SettingMediator };

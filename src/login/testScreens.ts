/*
 * Maps each name to a function that builds a new login mediator and opens it at once; the role
 * creator gets a callback that does nothing.
 */
import { CreateRoleMediator } from './CreateRoleMediator';
import { EnterGameMediator } from './EnterGameMediator';
import { LoginMediator } from './LoginMediator';

export default {
  LoginMediator: () => new LoginMediator().open(),
  EnterGameMediator: () => new EnterGameMediator().open(),
  CreateRoleMediator: () => new CreateRoleMediator(() => {}).open(),
};

/** Permissions of a clan job, from `clan_member.xml`: 1 if allowed. */
export class ClanMemberConfig {
  sid = 0;
  name = '';
  isHandover = 0;
  isExpel = 0;
  isApproval = 0;
  isChangeRank = 0;
  isChangeInfo = 0;
  isDelete = 0;
  isBuilding = 0;
  isChangeName = 0;

  // Used only by the server.
  isQuit = 0;
}

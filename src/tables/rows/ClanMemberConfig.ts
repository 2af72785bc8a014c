/** What a job in the clan allows, of `clan_member.xml`: 1 for yes. */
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

  // The server's own.
  isQuit = 0;
}

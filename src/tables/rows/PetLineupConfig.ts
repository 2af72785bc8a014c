/** A recommended team, from `pet_lineup.xml`. Each column is a dragon species. */
export class PetLineupConfig {
  sid = 0;
  Pet1 = '';
  Pet2 = '';
  Pet3 = '';
  Pet4 = '';
  Pet5 = '';
  Pet6 = '';
  Pet7 = '';
  Pet8 = '';
  Pet9 = '';
  Pet10 = '';
  Pet11 = '';
  Pet12 = '';
  Pet13 = '';
  Pet14 = '';
  Pet15 = '';

  // Used only by the server.
  level = '';
}

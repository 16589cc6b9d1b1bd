import { type Character, characters } from '../ui/characters';

const dressed = (name: string, cloth: string, cone: string, more: Partial<Character> = {}): Character => ({
  ...characters[name]!,
  cloth,
  cone,
  ...more,
});

/** Friends in what they wear at night, by the names of the rooms' guests. */
export const partyPeople: Record<string, Character> = {
  Party_Office_Doravi: dressed('Doravi', 'e0457b', '3fa99b'),
  Party_Office_Robin: dressed('Rirov', '6b4fc4', 'f2b53c'),
  Party_Office_Rudur: dressed('Rudur', 'f5c44e', 'ea6690'),
  Party_Garden_Amber: dressed('Amber', '8a5cd6', 'ff9dba'),
};

import { ImageConst, Strings } from '#/core/constants';

const texts = Strings.EDIT_PROFILE_SCREEN;

interface ProfileOption {
  /** The value that is sent to the server. */
  key: string;
  value: string;
  icon?: () => number;
  iconStyle?: { width: number; height: number };
}

const gender: ProfileOption[] = [
  { key: 'male', value: texts.MALE },
  { key: 'female', value: texts.FEMALE },
];

const relationshipType: ProfileOption[] = [
  {
    key: 'SINGLE',
    value: texts.SINGLE,
    icon: ImageConst.singleIcon,
    iconStyle: { width: 22, height: 20 },
  },
  {
    key: 'MARRIED',
    value: texts.MARRIED,
    icon: ImageConst.marriedIcon,
    iconStyle: { width: 20, height: 24 },
  },
  {
    key: 'COMMITTED',
    value: texts.IN_A_RELATIONSHIP,
    icon: ImageConst.relationshipIcon,
    iconStyle: { width: 30, height: 22 },
  },
];

const travelType: ProfileOption[] = [
  { key: 'BUSINESS', value: texts.BUSINESS },
  { key: 'LEISURE', value: texts.LEISURE },
];

/** The options for each field with a fixed choice. */
export const choices = {
  gender: { title: texts.SELECT_GENDER, options: gender },
  relationshipType: { title: texts.SELECT_RELATIONSHIP_STATUS, options: relationshipType },
  travelType: { title: texts.SELECT_TRAVEL_PURPOSE, options: travelType },
};

export type ChoiceField = keyof typeof choices;

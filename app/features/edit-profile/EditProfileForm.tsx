import { date, DateFormat } from '@tarvilo/base';
import {
  FImage,
  FSwitch,
  FText,
  FTouchableOpacity,
  Glyph,
  type GlyphName,
  PickerField,
  TextField,
} from '@tarvilo/ui-kit';
import { type ComponentProps, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { type ChoiceField, choices } from './options';
import { type EditedUser, type EditProfileState } from './slice';

const texts = Strings.EDIT_PROFILE_SCREEN;

export type DateField = 'birthDate' | 'anniversaryDate';

interface EditProfileFormProps extends EditProfileState {
  update: (changes: Partial<EditedUser>) => void;
  pickDay: (field: DateField) => void;
  choose: (field: ChoiceField) => void;
  /** Opens the explanation why the form asks for the cities on the ID cards. */
  onGetReasonPress?: () => void;
}

export function EditProfileForm({
  user,
  error,
  refusals,
  update,
  pickDay,
  choose,
  onGetReasonPress,
}: EditProfileFormProps) {
  const text = (field: keyof EditedUser, label: string, glyph?: GlyphName) => ({
    label,
    value: (user[field] as string | null | undefined) ?? '',
    icon: glyph && <Glyph name={glyph} size={DP._24} color={Color.GREY_9B} />,
    iconStyle: glyph && styles.glyph,
    labelDirtyLeft: -DP._36,
    onChangeText: (value: string) => update({ [field]: value }),
  });
  const day = (field: DateField, label: string) => ({
    label,
    value: formatDay(user[field]),
    ...picture(ImageConst.cakeIcon),
    onPress: () => pickDay(field),
  });
  const chosen = (field: ChoiceField) =>
    choices[field].options.find(({ key }) => key === user[field]);
  const choice = (field: ChoiceField, label: string) => ({
    label,
    value: chosen(field)?.value,
    onPress: () => choose(field),
  });
  const relationship = chosen('relationshipType');

  // Scroll up to the errors below the first fields, because the guest may have scrolled down.
  const fields = useRef<ScrollView>(null);
  useEffect(() => {
    if (refusals > 0) fields.current?.scrollTo({ y: 0 });
  }, [refusals]);

  return (
    <ScrollView
      ref={fields}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.fields}
    >
      <TextField
        {...text('fullName', texts.FULL_NAME, 'account-outline')}
        autoComplete="name"
        error={!!error.fullNameError}
        helperText={error.fullNameError}
      />
      <TextField
        {...text('email', texts.EMAIL, 'email-outline')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        error={!!error.emailError}
        helperText={error.emailError}
      />
      <PickerField {...day('birthDate', texts.DATE_OF_BIRTH)} />
      <Note>{texts.BIRTHDAY_SURPRISE_GIFT_TEXT}</Note>
      <PickerField {...choice('gender', texts.GENDER)} {...picture(ImageConst.genderIcon)} />
      {!!user.gender && (
        <PickerField
          {...choice('relationshipType', texts.RELATIONSHIP_STATUS)}
          {...(relationship?.icon && picture(relationship.icon, relationship.iconStyle))}
        />
      )}
      {user.relationshipType === 'MARRIED' && (
        <>
          <PickerField {...day('anniversaryDate', texts.DATE_OF_ANNIVERSARY)} />
          <Note>{texts.ANNIVERSARY_SURPRISE_GIFT_TEXT}</Note>
        </>
      )}
      {user.relationshipType === 'COMMITTED' && (
        <View style={styles.mode}>
          <FText style={styles.modeText}>{texts.RELATIONSHIP_MODE_TEXT}</FText>
          <FSwitch
            accessibilityLabel={texts.RELATIONSHIP_MODE_TEXT}
            value={user.enableRelationshipMode}
            onChange={(enableRelationshipMode) => update({ enableRelationshipMode })}
          />
        </View>
      )}
      {user.enableRelationshipMode && (
        <>
          <TextField {...text('nativeCity', texts.CITY_ON_YOUR_ID_CARD)} />
          <TextField {...text('partnerCity', texts.CITY_ON_YOUR_PARTNER_ID_CARD)} />
          {onGetReasonPress && (
            <FTouchableOpacity
              accessibilityRole="button"
              onPress={onGetReasonPress}
              style={styles.reason}
            >
              <FText style={styles.reasonText}>{texts.WHY_INFO_NEEDED}</FText>
            </FTouchableOpacity>
          )}
        </>
      )}
      <TextField {...text('residenceCity', texts.CITY_OF_RESIDENCE, 'home')} />
      <TextField {...text('preferredCity', texts.FREQUENTLY_TRAVELED_CITY, 'map-marker-outline')} />
      <PickerField
        {...choice('travelType', texts.TRAVEL_PURPOSE)}
        icon={<Glyph name="map-outline" size={DP._24} color={Color.GREY_9B} />}
        iconStyle={styles.glyph}
      />
    </ScrollView>
  );
}

const formatDay = (day?: string | null) =>
  day ? date(day, DateFormat.API_FORMAT).format(DateFormat.STANDARD_FORMAT) : undefined;

function picture(source: () => number, size = { width: 18, height: 20 }) {
  return {
    icon: <FImage source={source()} resizeMode="contain" {...size} />,
    iconStyle: [styles.glyph, { width: Math.max(size.width, DP._24) }],
  };
}

function Note(props: ComponentProps<typeof FText>) {
  return <FText {...props} style={styles.note} />;
}

const styles = StyleSheet.create({
  fields: { gap: DP._16, padding: DP._16 },
  glyph: { width: DP._24, height: DP._24, alignItems: 'center', justifyContent: 'center' },
  note: { marginTop: -DP._12, fontSize: DP._12, color: Color.GREY_75 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  modeText: { flex: 1, fontSize: DP._14 },
  reason: { alignSelf: 'flex-end' },
  reasonText: { fontSize: DP._12, color: Color.DODGER_BLUE },
});

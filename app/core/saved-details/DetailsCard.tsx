import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

export interface DetailsCardProps {
  title: string;
  subTitle?: string;
  text?: string;
  /**
   * True while the item is being saved or deleted. Its buttons are then disabled, because the form
   * would open with the old values and could save them again.
   */
  isChanging?: boolean;
  /**
   * Whether the guest has picked the item for a booking. Undefined if the list is not part of a
   * booking's form.
   */
  isPicked?: boolean;
  onSelect?: () => void;
  onEditPress: () => void;
  onDeletePress: () => void;
}

/** A saved traveller or GSTIN, which the guest can edit or, for a booking, pick. */
export function DetailsCard({
  title,
  subTitle,
  text,
  isChanging,
  isPicked,
  onSelect,
  onEditPress,
  onDeletePress,
}: DetailsCardProps) {
  const content = (
    <>
      <View style={styles.texts}>
        <FText weight={500} style={styles.title}>
          {title}
        </FText>
        <FText style={styles.text}>{subTitle}</FText>
        <FText style={styles.text}>{text}</FText>
      </View>
      {isPicked == null ? (
        <View style={[styles.actions, isChanging && styles.disabled]}>
          <Action
            name={`Edit ${title}`}
            picture={ImageConst.edit()}
            disabled={isChanging}
            onPress={onEditPress}
          />
          <Action
            name={`Delete ${title}`}
            picture={ImageConst.delete()}
            disabled={isChanging}
            onPress={onDeletePress}
          />
        </View>
      ) : (
        <View style={[styles.mark, isPicked && styles.picked]}>
          {isPicked && <View style={styles.dot} />}
        </View>
      )}
    </>
  );
  if (isPicked == null) return <View style={styles.card}>{content}</View>;
  return (
    <FTouchableOpacity
      accessibilityRole="radio"
      aria-checked={isPicked}
      onPress={onSelect}
      style={styles.card}
    >
      {content}
    </FTouchableOpacity>
  );
}

interface ActionProps {
  name: string;
  picture: ReturnType<typeof ImageConst.edit>;
  disabled?: boolean;
  onPress: () => void;
}

function Action({ name, picture, ...press }: ActionProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      hitSlop={DP._10}
      {...press}
    >
      <FImage source={picture} width={DP._20} height={DP._20} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: DP._8,
    padding: DP._16,
    borderWidth: 1,
    borderRadius: DP._8,
    borderColor: Color.GREY_9,
    backgroundColor: Color.WHITE,
  },
  texts: { flex: 1, gap: DP._4 },
  title: { fontSize: DP._16 },
  text: { fontSize: DP._14, color: Color.GREY_75 },
  actions: { flexDirection: 'row', gap: DP._20 },
  disabled: { opacity: 0.3 },
  mark: {
    width: DP._20,
    height: DP._20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: DP._10,
    borderColor: Color.GREY_9F,
  },
  picked: { borderColor: Color.DODGER_BLUE },
  dot: { width: DP._10, height: DP._10, borderRadius: DP._5, backgroundColor: Color.DODGER_BLUE },
});

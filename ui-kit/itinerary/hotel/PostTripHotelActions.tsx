import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';
import { HotelSubTripActions } from '../../enums/published';
import { ChevronRight } from '../../icons/arrows';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { isActionEnabled } from '../rules';
import { type SubTripAction } from '../types';

const { SUBMIT_POS, SUBMIT_REVIEW, VIEW_INVOICE } = HotelSubTripActions;

interface PostTripHotelActionsProps {
  actions?: SubTripAction[] | null;
  onActionPress?(action: SubTripAction): void;
}

/**
 * A box above the card of a hotel stay. It contains the actions that are possible after the stay,
 * for example a review.
 */
export function PostTripHotelActions({ actions, onActionPress }: PostTripHotelActionsProps) {
  const offered = [SUBMIT_POS, VIEW_INVOICE, SUBMIT_REVIEW].flatMap(
    (type) => isActionEnabled(actions, type) ?? [],
  );
  if (offered.length === 0) return null;
  return (
    <View style={[cardFrame, styles.box]}>
      {offered.map((action) => (
        <View key={action.type}>
          <FTouchableOpacity
            accessibilityRole="button"
            onPress={() => onActionPress?.(action)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <CardText size={14} color={Color.DODGER_BLUE}>
                {action.name}
              </CardText>
              {action.type === SUBMIT_REVIEW ? (
                <CardText size={11} color={Color.GREY_PURPLE}>
                  {Strings.helpColleagueDecideNextTime}
                </CardText>
              ) : null}
            </View>
            <ChevronRight width={16} height={16} />
          </FTouchableOpacity>
          <Separator />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 12, borderWidth: 1, borderColor: Color.LIGHT_PERIWINKLE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  texts: { flex: 1, gap: 2 },
});

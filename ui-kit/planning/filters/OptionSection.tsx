import { Fragment, useState, type ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { animateLinearly } from '../../utils/layout';
import { entriesOf } from '../../utils/records';
import { type FilterOption } from '../types';
import {
  AirlineRow,
  CheckRow,
  EqualChip,
  HalfChip,
  NameChip,
  StarChip,
  TimeChip,
  type EntryProps,
} from './entries';
import { FilterSection } from './FilterSection';
import { firstRows, noLimit, shouldShowViewMoreButton } from './limits';
import { useSection } from './sections';

interface Look {
  Entry: ComponentType<EntryProps>;
  list: keyof typeof lists;
  limit: typeof noLimit | typeof firstRows;
}

const looks = {
  row: { Entry: EqualChip, list: 'row', limit: noLimit },
  halves: { Entry: HalfChip, list: 'halves', limit: noLimit },
  times: { Entry: TimeChip, list: 'halves', limit: noLimit },
  stars: { Entry: StarChip, list: 'wrapping', limit: noLimit },
  chips: { Entry: NameChip, list: 'wrapping', limit: shouldShowViewMoreButton },
  checks: { Entry: CheckRow, list: 'column', limit: firstRows },
  airlines: { Entry: AirlineRow, list: 'column', limit: firstRows },
} satisfies Record<string, Look>;

interface OptionSectionProps {
  /** Key of the list, both in the filter's data and in the result of `onApply`. */
  name: string;
  title: string;
  options?: FilterOption[] | null;
  look: keyof typeof looks;
  /** A press selects all options that have the same value in this field. */
  match?: 'id' | 'name';
  /** True to show the title even if there are no options. */
  showEmpty?: boolean;
}

/**
 * The options of a filter, with a title. Without options it renders nothing, or only the title if
 * `showEmpty` is true.
 */
export function OptionSection({ options: given, showEmpty, ...section }: OptionSectionProps) {
  const options = entriesOf(given);
  const isEmpty = options.length === 0;
  // `Options` copies the options when React mounts it. The key changes when the first options
  // arrive, so that React mounts it again.
  return isEmpty && !showEmpty ? null : (
    <Options key={isEmpty ? 'empty' : 'filled'} given={options} {...section} />
  );
}

interface OptionsProps extends Omit<OptionSectionProps, 'options' | 'showEmpty'> {
  given: FilterOption[];
}

/**
 * Copies the options and stores the user's choice in the copies, so that the app's records stay
 * unchanged.
 */
function Options({ name, title, given, look, match = 'id' }: OptionsProps) {
  const [options, setOptions] = useState(() => given.map((option) => ({ ...option })));
  const [allVisible, setAllVisible] = useState(false);
  const { Entry, list, limit }: Look = looks[look];
  const { visibleItemCount, showViewMoreButton } = limit(options, allVisible);
  const ofAirlines = look === 'airlines';

  const view = useSection(name, {
    data: options,
    clearAll: () => setOptions(options.map((option) => ({ ...option, selected: false }))),
    showAll: () => expand(true),
  });

  function expand(isExpanded: boolean) {
    if (!showViewMoreButton) return;
    if (!ofAirlines) animateLinearly();
    setAllVisible(isExpanded);
  }

  function toggle(tapped: FilterOption) {
    setOptions(
      options.map((option) =>
        option[match] === tapped[match] ? { ...option, selected: !option.selected } : option,
      ),
    );
  }

  return (
    <FilterSection title={title} ref={view}>
      <View style={lists[list]}>
        {options.slice(0, visibleItemCount).map((option, index) => (
          <Fragment key={index}>
            {ofAirlines && index > 0 ? <Separator /> : null}
            <Entry option={option} onPress={() => toggle(option)} />
          </Fragment>
        ))}
      </View>
      {showViewMoreButton ? (
        <FTouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => expand(!allVisible)}
          style={styles.more}
        >
          <CardText color={Color.DODGER_BLUE}>
            {ofAirlines
              ? Strings.showMoreAirlines(allVisible)
              : allVisible
                ? Strings.viewLess
                : Strings.viewMore}
          </CardText>
        </FTouchableOpacity>
      ) : null}
    </FilterSection>
  );
}

const wrapping: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap' };

const lists = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  halves: { ...wrapping, justifyContent: 'space-between', rowGap: 8 },
  wrapping: { ...wrapping, gap: 8 },
  column: { gap: 12 },
});

const styles = StyleSheet.create({ more: { alignSelf: 'flex-start' } });

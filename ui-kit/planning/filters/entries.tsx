import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { AirlineLogo } from '../../corporate/AirlineLogo';
import { CardText } from '../../corporate/CardText';
import { Chip } from '../../corporate/Chip';
import { Checkbox } from '../../forms/Checkbox';
import { RatingStar } from '../../icons/status';
import { Color } from '../../theme/color';
import { type FilterOption } from '../types';

export interface EntryProps {
  option: FilterOption;
  onPress: () => void;
}

const chipOf = ({ option, onPress }: EntryProps) => ({
  outlined: true,
  selected: Boolean(option.selected),
  onPress,
});

/** A chip that is as wide as its name. */
export const NameChip = (entry: EntryProps) => (
  <Chip {...chipOf(entry)} label={entry.option.name ?? ''} style={styles.chip} />
);

/** A chip in a row where all chips have the same width. The row never wraps. */
export const EqualChip = (entry: EntryProps) => (
  <Chip {...chipOf(entry)} label={entry.option.name ?? ''} style={styles.equal} />
);

/** A chip that takes half a row. */
export const HalfChip = (entry: EntryProps) => (
  <Chip {...chipOf(entry)} label={entry.option.name ?? ''} style={styles.half} />
);

/** A part of the day, such as the morning, with its hours. */
export function TimeChip(entry: EntryProps) {
  const { name, displayRange, selected } = entry.option;
  return (
    <Chip {...chipOf(entry)} style={[styles.half, styles.time]}>
      <CardText size={14} color={selected ? Color.DODGER_BLUE : Color.DARK}>
        {name}
      </CardText>
      <CardText color={selected ? Color.DODGER_BLUE : Color.GREY_PURPLE} style={styles.range}>
        {displayRange}
      </CardText>
    </Chip>
  );
}

export const StarChip = (entry: EntryProps) => (
  <Chip {...chipOf(entry)} label={entry.option.id ?? ''} style={styles.star}>
    <RatingStar
      width={16}
      height={16}
      fill={entry.option.selected ? Color.DODGER_BLUE : undefined}
    />
  </Chip>
);

export function CheckRow({ option, onPress, logo }: EntryProps & { logo?: ReactNode }) {
  const { name, selected } = option;
  return (
    <FTouchableOpacity
      // An accessible row would be one element for screen readers on phones. They would not read
      // the state of its checkbox.
      accessible={false}
      focusable={false}
      onPress={onPress}
      style={styles.check}
    >
      {logo}
      <CardText size={14} style={styles.name}>
        {name}
      </CardText>
      <Checkbox
        accessibilityLabel={name ?? ''}
        isChecked={Boolean(selected)}
        toggleChecked={onPress}
      />
    </FTouchableOpacity>
  );
}

export function AirlineRow(entry: EntryProps) {
  const { icon, tailIcon } = entry.option;
  const ring = tailIcon ? undefined : Color.GREY_5;
  return (
    <CheckRow {...entry} logo={<AirlineLogo tail={tailIcon} icon={icon} size={24} ring={ring} />} />
  );
}

const styles = StyleSheet.create({
  chip: { maxWidth: '100%' },
  equal: { flex: 1, paddingHorizontal: 4 },
  half: { width: '48.6%' },
  time: { flexDirection: 'column', gap: 2, paddingVertical: 8, paddingHorizontal: 4 },
  range: { textAlign: 'center' },
  star: { flex: 1, minWidth: 44, paddingHorizontal: 4 },
  check: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 24 },
  name: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import { tID } from '../../utils';
import { type FilterItem } from '../types';
import { type FilterType, type OnItemSelect } from './filterTypes';
import { TitleNSubtitle } from './TitleNSubtitle';

export interface FilterRowsProps {
  items: FilterItem[];
  filterType: FilterType;
  rightButtonType: 'Switch' | 'Checkbox';
  testID: string;
  onItemSelect: OnItemSelect;
}

export function FilterRows({
  items,
  filterType,
  rightButtonType,
  testID,
  onItemSelect,
}: FilterRowsProps) {
  return (
    <View testID={tID(testID)} style={styles.rows}>
      {items.map(({ name, shortDescription, description, icon, isSelected }, index) => (
        <TitleNSubtitle
          key={name}
          title={name}
          subTitle={shortDescription ?? description}
          leftImageSource={icon}
          rightButtonType={rightButtonType}
          isChecked={isSelected}
          toggleChecked={() => onItemSelect(filterType, index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 24 } });

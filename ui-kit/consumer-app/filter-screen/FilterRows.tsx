import { StyleSheet, View } from 'react-native';
import { tID, wordsOf } from '../../utils';
import { type FilterItem } from '../types';
import { type FilterType, type OnItemSelect } from './filterTypes';
import { TitleNSubtitle, type TitleNSubtitleProps } from './TitleNSubtitle';

export interface FilterRowsProps {
  items: FilterItem[];
  filterType: FilterType;
  rightButtonType: 'Switch' | 'Checkbox';
  testID: string;
  onItemSelect: OnItemSelect;
}

/** The details that a row shows in addition to its name. They depend on the filter type. */
const details: Partial<Record<FilterType, (item: FilterItem) => Partial<TitleNSubtitleProps>>> = {
  policies: ({ shortDescription }) => ({ subTitle: wordsOf(shortDescription) }),
  brands: ({ description, icon }) => ({
    subTitle: wordsOf(description),
    leftImageSource: wordsOf(icon),
  }),
};

export function FilterRows({
  items,
  filterType,
  rightButtonType,
  testID,
  onItemSelect,
}: FilterRowsProps) {
  return (
    <View testID={tID(testID)} style={styles.rows}>
      {items.map((item, index) =>
        // Skip an item without a name, but keep the index of all other items. The caller identifies
        // each item by its index.
        wordsOf(item?.name) ? (
          <TitleNSubtitle
            key={index}
            title={wordsOf(item.name)}
            {...details[filterType]?.(item)}
            rightButtonType={rightButtonType}
            isChecked={!!item.isSelected}
            toggleChecked={() => onItemSelect(filterType, index)}
          />
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 24 } });

import { memo, useEffect, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { type FieldType } from '../../forms/AdaptiveFormField';
import { Color } from '../../theme/color';
import { ListSheet, type ListSheetProps } from './ListSheet';

interface OtherDetailField {
  fieldName?: string | null;
  fieldValue?: string | null;
  fieldType?: FieldType;
}

/** The answers to the questions that the company asks about a trip. */
export function OtherDetails(sheet: ListSheetProps<OtherDetailField>) {
  const list = useRef<FlatList<OtherDetailField>>(null);
  // Flash the scroll indicators after every render, because the list may now be longer than its
  // sheet.
  useEffect(() => list.current?.flashScrollIndicators());
  return <ListSheet {...sheet} ref={list} renderRow={(field) => <OtherDetailItem {...field} />} />;
}

const OtherDetailItem = memo(function OtherDetailItem({ fieldName, fieldValue }: OtherDetailField) {
  return (
    <View style={styles.row}>
      {fieldName ? <CardText size={14}>{fieldName}</CardText> : null}
      {fieldValue ? <CardText color={Color.BLUEY_GREY}>{fieldValue}</CardText> : null}
    </View>
  );
});

const styles = StyleSheet.create({ row: { gap: 2, paddingVertical: 12 } });

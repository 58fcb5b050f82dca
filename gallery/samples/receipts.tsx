import { AddReceiptModal, data, ReceiptListView, ReceiptsList, Swiper } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { log } from '../answers';
import { inForms } from '../forms';
import { type Samples } from '../sample';
import { State } from '../State';

const { receiptListViewProps: picked, receiptsListProps: uploaded, swiperProps: viewer } = data;

const pictures = [1, 2, 3].map((id) => ({
  id,
  name: `Receipt ${id}`,
  uri: `/pictures/hotel/${id}/1.svg`,
}));

const reviews = {
  Sample: {},
  'A single file': { data: picked.data.slice(0, 1), scanDisabled: false },
  'One picture': { data: pictures.slice(0, 1), type: 'image' },
  'More pictures': { data: pictures, type: 'image', scanDisabled: false },
};

export const receipts: Samples = {
  AddReceiptModal: inForms(AddReceiptModal, { onPress: log('Source') }),

  ReceiptsList: inForms(ReceiptsList, uploaded, {
    'A single file': { receipts: uploaded.receipts?.slice(0, 1) },
    Pictures: { receipts: ['/pictures/hotel/4/1.svg', ...pictures], type: 'image' },
    'One picture, which stays': {
      receipts: pictures.slice(0, 1),
      type: 'image',
      firstItemDelete: false,
    },
    'To look at': { onPressAddMore: undefined },
  }),

  ReceiptListView: () =>
    Object.entries(reviews).map(([name, changes]) => (
      <State key={name} name={name}>
        <View style={styles.screen}>
          <ReceiptListView {...picked} {...changes} />
        </View>
      </State>
    )),

  Swiper: () => (
    <>
      <Swiper {...viewer} />
      <Swiper
        {...viewer}
        itemData={{ receipts: pictures.map(({ uri }) => uri) }}
        count={2}
        updateView={log('Third receipt')}
      />
    </>
  ),
};

const styles = StyleSheet.create({ screen: { height: 640 } });

/*
 * Builds the gallery entries for expense cards, approvals, stops, month and claim filters, and the
 * policy sheet. Nearly all pass the kit's sample props to inForms with named sets of changes, and
 * the location boxes are laid out by hand because they are meant to be seen joined. Handlers made
 * with log stand in for real actions, so no entry keeps state.
 */
import {
  ClaimFilter,
  data,
  ExpenseApprovalCard,
  ExpenseApprovalHeader,
  ExpenseCard,
  ExpenseDetailCard,
  ExpensePolicySheet,
  ExpenseRemarksContainer,
  LocationInputBox,
  MonthFilter,
  MonthPicker,
  StopsDetail,
} from '@tarvilo/ui-kit';
import { View } from 'react-native';
import { log } from '../answers';
import { inForms } from '../forms';
import { type Samples } from '../sample';
import { State } from '../State';

const {
  expenseApprovalCardProps: toApprove,
  expenseCardProps: expense,
  expenseDetailCardProps: detail,
  locationInputBoxProps: box,
  monthPickerProps: months,
  stopDetailListProps: stops,
} = data;

/**
 * Shared by the expense card and the detail card, so both show the same status.
 */
const rejected = { type: 'REJECTED' };

/**
 * The name doubles as the key, so names must stay unique. Index 1 makes Hotel the chosen one.
 */
const kinds = ['Food', 'Hotel', 'Flight', 'Fuel', 'Phone', 'Stationery'].map((name, index) => ({
  key: name,
  name,
  isSelected: index === 1,
}));

/**
 * Gives Month 1 to Month 24, with index 2, which is Month 3, chosen.
 */
const manyMonths = Array.from({ length: 24 }, (_, index) => ({
  name: `Month ${index + 1}`,
  isSelected: index === 2,
}));

/**
 * A change inside data or item spreads the sample's object first and then overrides some fields,
 * which keeps the remaining fields and leaves the shared sample untouched. Likewise, slice and map
 * return new arrays; slice(0, 3) gives fewer than three stops if the sample has fewer. In the
 * Drives table, the rows range from both amounts given, through a limit of 0, to no amounts at
 * all.
 */
export const expenses: Samples = {
  ExpenseCard: inForms(ExpenseCard, expense, {
    Rejected: { status: rejected, receiptCount: 1, showSeparator: false },
    'Within the policy, no receipts, a long name': {
      outOfPolicy: false,
      viewReceipt: false,
      title: 'The Copper Ladle and Banana Leaf Kitchen at the Old Harbour',
    },
  }),

  ExpenseDetailCard: inForms(ExpenseDetailCard, detail, {
    'A distance that is out of policy': {
      data: {
        ...detail.data,
        expenseType: 'Distance',
        outOfPolicy: true,
        outOfPolicyReasons: ['Too far'],
      },
      onOutOfPolicyPress: log('Reasons'),
    },
    Rejected: { data: { ...detail.data, expenseType: 'Fuel', status: rejected } },
  }),

  ExpenseApprovalCard: inForms(ExpenseApprovalCard, toApprove, {
    'Chosen, first in its list': { index: 1, isSelected: true },
    'Chosen, but not to be changed': {
      isSelected: true,
      item: { ...toApprove.item, approverActionDisabled: true, viewReceipt: false },
    },
  }),

  ExpenseApprovalHeader: inForms(ExpenseApprovalHeader, data.expenseApprovalHeaderProps),

  'StopsDetail.Card': inForms(
    StopsDetail.Card,
    { ...stops, onPress: log('Stops') },
    {
      'Three stops': { data: stops.data.slice(0, 3) },
      'Two stops': { data: stops.data.slice(0, 2) },
    },
  ),

  'StopsDetail.List': inForms(StopsDetail.List, stops),

  // The boxes share one View so that they follow each other directly and their joins can be seen.
  // Each spreads the sample first and then overrides it, with index rising from 1 after the first
  // box. The last sets joinBelow to false, as no box comes after it.
  LocationInputBox: () => (
    <State name="Sample, and the fields below">
      <View>
        <LocationInputBox {...box} />
        <LocationInputBox {...box} index={1} value="" error="Choose a place" />
        <LocationInputBox {...box} index={2} value="Harbour Tower" />
        <LocationInputBox
          {...box}
          index={3}
          value=""
          joinBelow={false}
          addRightMargin={false}
          showRemoveButton
        />
      </View>
    </State>
  ),

  MonthPicker: inForms(MonthPicker, months, {
    'The first is chosen': {
      data: months.data.map((month, index) => ({ ...month, isSelected: index === 0 })),
    },
    'With a long name': {
      data: months.data.map((month, index) =>
        index === 2 ? { ...month, name: 'More months' } : month,
      ),
    },
  }),

  MonthFilter: inForms(
    MonthFilter,
    { data: months.data, onItemPress: log('Month') },
    { 'Two years': { data: manyMonths } },
  ),

  ClaimFilter: inForms(ClaimFilter, {
    data: kinds,
    onPressCancel: log('Cancel'),
    onPressApply: log('Apply'),
  }),

  ExpenseRemarksContainer: inForms(ExpenseRemarksContainer, data.expenseRemarksContainerProps),

  ExpensePolicySheet: inForms(ExpensePolicySheet, data.expensePolicySheetProps, {
    Drives: {
      isMileageEntitlement: true,
      tableData: [
        { value: 'Car', entitlementAmount: 12, maxTravelLimit: 300 },
        { value: 'Scooter', entitlementAmount: 7.5, maxTravelLimit: 0 },
        { value: 'Bicycle' },
      ],
    },
  }),
};

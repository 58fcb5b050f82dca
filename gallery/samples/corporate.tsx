import { StyleSheet, View } from 'react-native';
import { AirlineLogo } from '../../ui-kit/corporate/AirlineLogo';
import { ButtonPair, OutlinedButton, RoundButton } from '../../ui-kit/corporate/buttons';
import { cardFrame } from '../../ui-kit/corporate/cardFrame';
import { CardText } from '../../ui-kit/corporate/CardText';
import { Chip } from '../../ui-kit/corporate/Chip';
import { DayMark } from '../../ui-kit/corporate/DayMark';
import { Dot } from '../../ui-kit/corporate/Dot';
import { Greyed } from '../../ui-kit/corporate/greyed';
import { OutOfPolicyTag } from '../../ui-kit/corporate/OutOfPolicyTag';
import { Pill } from '../../ui-kit/corporate/Pill';
import { Rail } from '../../ui-kit/corporate/Rail';
import { RemarkThread } from '../../ui-kit/corporate/RemarkThread';
import { SheetList, SheetScrollView } from '../../ui-kit/corporate/sheetLists';
import { Skeleton, SkeletonBlock } from '../../ui-kit/corporate/Skeleton';
import { TitleRow } from '../../ui-kit/corporate/TitleRow';
import { TrashButton } from '../../ui-kit/corporate/TrashButton';
import { Calendar } from '../../ui-kit/icons/things';
import { Color } from '../../ui-kit/theme/color';
import { type Samples } from '../sample';
import { State } from '../State';

const press = () => console.log('Pressed');

/** Samples of the small components that the cards and sheets of corporate trips consist of. */
export const corporate: Samples = {
  CardText: () =>
    [false, true].map((isGreyed) => (
      <Greyed key={String(isGreyed)} value={isGreyed}>
        <State name={isGreyed ? 'In a greyed card' : 'In a card'}>
          <CardText size={16}>18:30, ₹2,600</CardText>
          <CardText size={14}>Names and headings</CardText>
          <CardText color={Color.GREY_PURPLE}>Other lines</CardText>
          <CardText size={10}>(Incl GST)</CardText>
        </State>
      </Greyed>
    )),

  Pill: () => (
    <State name="Tinted, filled, outlined, greyed out">
      <Pill text="Approved" color={Color.DARK_SEA_FOAM} />
      <Pill text="Primary" color={Color.DODGER_BLUE} fill={Color.VERY_LIGHT_BLUE} />
      <Pill
        text="View receipt"
        color={Color.DODGER_BLUE}
        fill="transparent"
        border={Color.PALE_CORNFLOWER_BLUE}
      />
      <Pill text="Rejected" color={Color.PASTEL_RED} greyedOut />
    </State>
  ),

  OutOfPolicyTag: () => (
    <State name="As it is, and greyed out">
      <OutOfPolicyTag />
      <OutOfPolicyTag greyedOut />
    </State>
  ),

  TitleRow: () => (
    <State name="With a link, a text and a pill at the end">
      <TitleRow title="Filters" end="Clear all" onEndPress={press} hitSlop={8} />
      <TitleRow title="Pending payment" end="2/4" />
      <TitleRow
        title="Request approval status"
        end={<Pill text="Approved" color={Color.DARK_SEA_FOAM} />}
      />
    </State>
  ),

  ButtonPair: () => (
    <State name="Two buttons, and each alone">
      <ButtonPair
        left={{ label: 'Cancel', onPress: press }}
        right={{ label: 'Apply', onPress: press }}
      />
      <RoundButton label="Pay now" onPress={press} />
      <OutlinedButton label="Reject" color={Color.PASTEL_RED} onPress={press} />
    </State>
  ),

  RemarkThread: () => (
    <RemarkThread
      remarks={[
        { text: 'The client moved the meeting, so the trip is off.', name: 'Meera Joshi' },
        { text: 'Understood', own: true },
      ]}
    />
  ),

  Chip: () =>
    [false, true].map((outlined) => (
      <State key={String(outlined)} name={outlined ? 'Outlined' : 'Filled'}>
        <View style={styles.row}>
          <Chip outlined={outlined} selected label="Nonstop" onPress={press} />
          <Chip outlined={outlined} label="1 stop" onPress={press} />
          <Chip
            outlined={outlined}
            icon={<Calendar width={16} height={16} />}
            label="May"
            style={styles.equal}
            onPress={press}
          />
        </View>
      </State>
    )),

  TrashButton: () => (
    <State name="With a ring, and larger with a fill">
      <TrashButton ring={Color.VERY_LIGHT_PINK_3} onPress={press} hitSlop={4} />
      <TrashButton size={32} fill={Color.PALE_GREY} onPress={press} />
    </State>
  ),

  AirlineLogo: () => (
    <>
      <State name="Tail, logo, neither">
        <Logos />
      </State>
      <Greyed value>
        <State name="Greyed out">
          <Logos />
        </State>
      </Greyed>
    </>
  ),

  Rail: () =>
    [false, true].map((isGreyed) => (
      <Greyed key={String(isGreyed)} value={isGreyed}>
        <State name={isGreyed ? 'Greyed out' : 'A route'}>
          <View>
            <Rail style={styles.gap}>
              <CardText size={14}>BOM</CardText>
              <CardText color={Color.GREY_PURPLE}>Seven Islands Airport, Terminal 2</CardText>
            </Rail>
            <Rail marker="dot" style={styles.gap}>
              <View style={[styles.row, styles.line]}>
                <CardText>2h 10min</CardText>
                <Dot />
                <CardText>Nonstop</CardText>
              </View>
            </Rail>
            <Rail last>
              <View style={[styles.row, styles.line]}>
                <CardText size={14}>BLR</CardText>
                <DayMark days={1} />
              </View>
            </Rail>
          </View>
        </State>
      </Greyed>
    )),

  Skeleton: () => (
    <State name="A card that loads">
      <View style={[cardFrame, styles.card]}>
        <Skeleton
          lines={[
            ['100%', 54, 12],
            ['60%', 16],
          ]}
        >
          <View style={styles.ends}>
            <SkeletonBlock width={72} height={16} />
            <SkeletonBlock width={72} height={20} radius={12} />
          </View>
        </Skeleton>
      </View>
    </State>
  ),

  SheetList: () => (
    <>
      <State name="A list">
        <SheetList
          data={['Deluxe room', 'Garden view', 'Breakfast']}
          renderItem={({ item }) => <CardText size={14}>{item}</CardText>}
        />
      </State>
      <State name="A scroll view">
        <SheetScrollView style={styles.low}>
          {Array.from({ length: 12 }, (_, index) => (
            <CardText key={index}>Reason {index + 1}</CardText>
          ))}
        </SheetScrollView>
      </State>
    </>
  ),
};

const Logos = () => (
  <View style={styles.row}>
    <AirlineLogo tail="/pictures/brand/skylark.svg" />
    <AirlineLogo icon="/pictures/brand/monsoon.svg" ring={Color.LIGHT_PERIWINKLE} />
    <AirlineLogo icon="/pictures/none.svg" size={52} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  line: { height: 20, alignItems: 'center' },
  equal: { flex: 1 },
  gap: { paddingBottom: 16 },
  card: { padding: 16 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  low: { maxHeight: 80 },
});

/*
 * Builds the gallery entries for pictures, headers, loaders, separators and other display
 * components. Most entries are plain functions that wrap fixed props in named State blocks. Three
 * need state that changes on a press, so they hand over to Hotels, Steps and Message, which own
 * that state and pass it down as props. Callbacks that have no effect on the page write to the
 * console.
 */
import {
  AnimatedLoader,
  AnnounceLater,
  Block,
  Button,
  ConsumerComps,
  DashedLine,
  EmptyScreen,
  FImage,
  FText,
  LoadingPlaceholder,
  ProgressBar,
  SafeAreaHOC,
  ScrollableTabBar,
  Separator,
  Shimmer,
  SnackBar,
  StackHeader,
  Sweep,
} from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HotelImageGallery } from '../../ui-kit/images/HotelImageGallery';
import { Color } from '../../ui-kit/theme/color';
import { type Samples } from '../sample';
import { State } from '../State';

/**
 * The paths are written out as literals because bundlers resolve required assets at build time and
 * cannot follow a computed path.
 */
const emptyList = require('../../ui-kit/assets/images/empty-list.svg');
const flightPlaceholder = require('../../ui-kit/assets/images/flight_placeholder.svg');
const hotelPlaceholder = require('../../ui-kit/assets/images/hotel-image-placeholder.svg');

/**
 * Views are numbered from 0: picturesOf(12, 2) gives /pictures/hotel/12/0.svg and
 * /pictures/hotel/12/1.svg. A count of 0 gives an empty list.
 */
const picturesOf = (hotel: number, count: number) =>
  Array.from({ length: count }, (_, view) => `/pictures/hotel/${hotel}/${view}.svg`);

/**
 * Common to the three cards in Hotels, which spread it first and add what differs. The imageWidth
 * equals the width in styles.hotel, so change the two together.
 */
const gallery = {
  imageWidth: 252,
  placeHolderImage: hotelPlaceholder,
  onPress: () => console.log('Picture pressed'),
  runOnGalleryScroll: () => console.log('Swiped'),
  onPreloadComplete: () => console.log('All pictures are preloaded'),
};

export const display: Samples = {
  // The failed state depends on nothing being served at /pictures/none.svg. It shows two
  // placeholders, one in a wide picture and one in a 32 by 32 logo, whose radius of 16 makes it a
  // circle.
  FImage: () => (
    <>
      <State name="Loaded">
        <FImage source={{ uri: '/pictures/hotel/12/0.svg' }} style={styles.picture} />
      </State>
      <State name="Failed, with a placeholder">
        <FImage
          source={{ uri: '/pictures/none.svg' }}
          defaultSource={hotelPlaceholder}
          style={styles.picture}
        />
        <FImage
          source={{ uri: '/pictures/none.svg' }}
          defaultSource={flightPlaceholder}
          style={styles.logo}
        />
      </State>
    </>
  ),

  HotelImageGallery: () => <Hotels />,

  // Despite its name, SafeAreaHOC is used as an element around its children, not called with a
  // component.
  SafeAreaHOC: () => (
    <SafeAreaHOC>
      <StackHeader title="Your stay" />
      <State name="The page">
        <FText>Keeps clear of the phone&apos;s own bars.</FText>
      </State>
    </SafeAreaHOC>
  ),

  // The isCovered flag is fixed to true, so just the covered case is shown here.
  AnnounceLater: () => (
    <AnnounceLater isCovered>
      <FText role="status">While another page covers this text, phones do not announce it.</FText>
    </AnnounceLater>
  ),

  // The second title is long on purpose, to show what happens when the text does not fit beside a
  // view at the end.
  StackHeader: () => (
    <>
      <State name="Title">
        <StackHeader title="Rate your stay" />
      </State>
      <State name="Subtitle, view at the end, shadow">
        <StackHeader
          title="A title that is much too long for the one line that it is given"
          subTitle="12 – 14 Nov, 2 guests"
          rightView={<FText style={styles.onBlue}>Help</FText>}
          shadowVisible
        />
      </State>
    </>
  ),

  'ConsumerComps.StackHeader': () => (
    <>
      <State name="Title">
        <ConsumerComps.StackHeader title="Wallet" />
      </State>
      <State name="Views beside the title and at the end">
        <ConsumerComps.StackHeader
          title="Madhuvanta, near the old clock tower"
          leftView={<FText style={styles.onBlue}>Change</FText>}
          rightView={<FText style={styles.onBlue}>Near you</FText>}
        />
      </State>
    </>
  ),

  EmptyScreen: () => (
    <EmptyScreen
      image={<FImage source={emptyList} style={styles.emptyList} />}
      subHeading="Hotels, flights and trains that you book will show here."
      btnText="Find a hotel"
    />
  ),

  Separator: () => (
    <State name="Thin, and as a band">
      <FText>Room and breakfast</FText>
      <Separator />
      <FText>Room only</FText>
      <Separator style={styles.band} />
    </State>
  ),

  // The lines get no length of their own. The row is 120 high and stretches its children by
  // default, which gives them their height.
  DashedLine: () => (
    <State name="Between the stops of a journey">
      <View style={styles.journey}>
        <DashedLine dashSize={3} dashWidth={1} dashColor={Color.DODGER_BLUE} />
        <DashedLine dashSize={5} dashWidth={1} dashColor={Color.TWILIGHT_BLUE} />
      </View>
    </State>
  ),

  ProgressBar: () => <Steps />,

  // The lane hides its overflow, so text that is moved past the edge is cut off there instead of
  // being drawn over its surroundings.
  Sweep: () => (
    <State name="Moves what is in it">
      <View style={styles.lane}>
        <Sweep from={0} to={200} duration={1500}>
          <FText>From left to right</FText>
        </Sweep>
      </View>
    </State>
  ),

  // The third placeholder is given no width, unlike the two above it, and stands for the button.
  LoadingPlaceholder: () => (
    <State name="In place of a price and a button">
      <LoadingPlaceholder width={80} height={18} />
      <LoadingPlaceholder width={66} height={12} />
      <LoadingPlaceholder height={36} radius={24} duration={700} delay={0} />
    </State>
  ),

  Shimmer: () => (
    <State name="A picture and its texts">
      <Shimmer style={{ gap: 8 }}>
        <Block height={80} radius={8} />
        <Block width="60%" height={16} />
      </Shimmer>
    </State>
  ),
  // The same Block as in the Shimmer entry, but without the wrapper around it.
  Block: () => (
    <State name="Alone, without a moving light">
      <Block width={80} height={16} />
    </State>
  ),

  AnimatedLoader: () => (
    <>
      <State name="As it is">
        <AnimatedLoader />
      </State>
      <State name="Another colour, slower">
        <AnimatedLoader
          loaderColor={Color.DARK_SEA_FOAM}
          animationDuration={2400}
          indicatorWidth={140}
        />
      </State>
    </>
  ),

  SnackBar: () => <Message />,

  // The bar gets a starting index but no current one, so there is no selection to store here, and
  // a click is just logged.
  ScrollableTabBar: () => (
    <ScrollableTabBar
      data={['Home', 'Profile', 'Gallery', 'Settings', 'Terms and conditions', 'Help']}
      startingIndex={2}
      selectedTabTextStyle={styles.selectedTab}
      onTabClick={(index) => console.log('Tab', index)}
    />
  ),
};

/**
 * Pressing the button raises the hotel number, say from 12 to 13, which changes both id and
 * hotelImages. The gallery has no key, so React keeps the same instance and the card must cope
 * with new pictures in place. Adding a key would remount it and hide that case. The sold out card
 * always uses hotel 40, and the last card leaves hotelImages out altogether instead of passing an
 * empty list.
 */
function Hotels() {
  const [hotel, setHotel] = useState(12);
  return (
    <>
      <State name="Nine pictures">
        <HotelImageGallery
          {...gallery}
          id={hotel}
          hotelImages={picturesOf(hotel, 9)}
          imageStyle={styles.hotel}
        />
        <Button type="SECONDARY" onPress={() => setHotel(hotel + 1)}>
          Another hotel in the same card
        </Button>
      </State>
      <State name="Sold out">
        <HotelImageGallery
          {...gallery}
          hotelImages={picturesOf(40, 4)}
          imageStyle={styles.hotel}
          greyedOut
        />
      </State>
      <State name="No pictures">
        <HotelImageGallery {...gallery} imageStyle={styles.hotel} />
      </State>
    </>
  );
}

/**
 * The remainder makes the steps go round: 1 gives 2, 3 gives 4, and 4 gives 0 + 1 = 1, so step
 * stays within 1 to 4. The 4 here, in the limits and in the title must change together.
 */
function Steps() {
  const [step, setStep] = useState(1);
  return (
    <State name={`Step ${step} of 4`}>
      <ProgressBar current={step} limit={4} />
      <ProgressBar
        current={step}
        limit={4}
        style={{ height: 6, fillColor: Color.DARK_SEA_FOAM, borderColor: Color.PALE_GREY_THREE }}
      />
      <Button onPress={() => setStep((step % 4) + 1)}>Next step</Button>
    </State>
  );
}

/**
 * The message is visible from the start. Its onHide has to set the state back to false: if visible
 * stayed true, pressing the button would set the value it already has, and the message could not
 * be shown a second time.
 */
function Message() {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <State name="Goes after four seconds">
        <Button onPress={() => setVisible(true)}>Show it</Button>
      </State>
      <SnackBar
        visible={visible}
        message="The hotel is on your list."
        buttonText="Undo"
        duration={4000}
        onHide={() => setVisible(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { height: 160 },
  logo: { width: 32, height: 32, borderRadius: 16 },
  hotel: { width: 252, height: 128, marginRight: 2 },
  onBlue: { marginLeft: 16, color: Color.WHITE },
  lane: { overflow: 'hidden' },
  emptyList: { width: 240, height: 180 },
  band: { height: 8, backgroundColor: Color.PALE_GREY_THREE },
  journey: { flexDirection: 'row', gap: 40, height: 120 },
  selectedTab: { color: Color.DODGER_BLUE },
});

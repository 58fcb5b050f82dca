/*
 * Builds the gallery entries for the corporate home page's cards, sheets and floating buttons,
 * keyed by component name. Most entries pass a component, its shared sample props and some named
 * changes to inForms; the others are functions that return elements. State is held in Action
 * alone, and CardDots and one floating button are driven through their refs.
 */
import {
  ClaimsCard,
  ClaimsList,
  data,
  FloatingAction,
  FloatingButton,
  HomeHeader,
  HomeLoadingState,
  MessageCard,
  PendingPaymentCarousel,
  PendingPaymentSheet,
  TripCarousel,
} from '@tarvilo/ui-kit';
import { useState, type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardDots } from '../../ui-kit/approvals/home/PendingPaymentSheet';
import { CardText } from '../../ui-kit/corporate/CardText';
import { Color } from '../../ui-kit/theme/color';
import { inForms } from '../forms';
import { type Samples } from '../sample';
import { State } from '../State';

const {
  claimsCardProps: claims,
  floatingActionProps: action,
  floatingButtonProps: button,
  messageCardProps: message,
  pendingPaymentCarouselProps: payments,
  pendingPaymentSheetProps: sheet,
} = data;

/**
 * Each entry holds just what differs from the shared claims props, so the empty Sample shows them
 * unchanged.
 */
const claimForms = {
  Sample: {},
  'To add one': { showAddIcon: true, showActionNeeded: false },
  Disabled: { disabled: true },
  Small: { type: 'small', quantity: 3 },
  'Small, disabled': { type: 'small', disabled: true },
} as const;

/** Removes the page's side margins around a component that has side margins of its own. */
const acrossPage = <Inputs extends object>(Component: ComponentType<Inputs>) =>
  function AcrossPage(inputs: Inputs) {
    // The margin of -16 on both sides makes the component 32 wider than its surroundings, so it
    // has to match the page's side margin.
    return (
      <View style={styles.across}>
        <Component {...inputs} />
      </View>
    );
  };

/**
 * Calls to acrossPage belong here, at load, because a call during render would make a new
 * component type and remount it each time. Page, Dots and styles are declared further down, which
 * works because they are read only at render.
 */
export const corporateHome: Samples = {
  HomeHeader: inForms(HomeHeader, data.homeHeaderProps, {
    'Initials, and a long name': {
      profileImage: undefined,
      nameInitials: 'LS',
      profileName: 'Lakshmi Venkataraman Subramaniam',
    },
    Nobody: { profileImage: undefined, profileName: undefined },
  }),

  MessageCard: inForms(acrossPage(MessageCard), message, { Read: { isRead: true } }),

  HomeLoadingState: () => <HomeLoadingState />,

  ClaimsCard: () =>
    Object.entries(claimForms).map(([name, changes]) => (
      <State key={name} name={name}>
        <View style={styles.claim}>
          <ClaimsCard {...claims} {...changes} />
        </View>
      </State>
    )),

  ClaimsList: inForms(acrossPage(ClaimsList), data.claimsListProps),

  PendingPaymentCarousel: inForms(acrossPage(PendingPaymentCarousel), payments, {
    'A single one': { paymentRequests: payments.paymentRequests.slice(0, 1) },
  }),

  PendingPaymentSheet: inForms(acrossPage(PendingPaymentSheet), sheet, {
    Nothing: { paymentRequests: [] },
  }),

  TripCarousel: inForms(acrossPage(TripCarousel), data.tripCarouselProps),

  CardDots: () => <Dots />,

  FloatingAction: () => (
    <Page>
      <Action />
    </Page>
  ),

  // The second button clears the sample's position and collapses through its handle on mounting.
  // React passes null to the ref on unmounting, hence the optional call.
  FloatingButton: () => (
    <>
      <Page>
        <FloatingButton {...button} />
      </Page>
      <Page>
        <FloatingButton {...button} position={undefined} ref={(handle) => handle?.collapse()} />
      </Page>
    </>
  ),
};

/**
 * A page with a floating button. The page is the button's parent, so the button is in its corner.
 */
const Page = ({ children }: PropsWithChildren) => (
  <View style={styles.page}>
    <CardText>Trips, claims and updates</CardText>
    {children}
  </View>
);

function Action() {
  // The sample's flag is just the first value; from then on this state decides whether the action
  // is open.
  const [isOpen, setOpen] = useState(action.floatingAction);
  return (
    <FloatingAction
      {...action}
      floatingAction={isOpen}
      setFloatingAction={(opens) => {
        action.setFloatingAction(opens);
        setOpen(opens);
      }}
    />
  );
}

const Dots = () => (
  <View style={styles.dots}>
    <CardDots
      ref={(handle) => handle?.setIndex(2)}
      data={payments.paymentRequests}
      dotColor={Color.DODGER_BLUE}
    />
  </View>
);

const styles = StyleSheet.create({
  across: { marginHorizontal: -16 },
  page: { flex: 1, padding: 16 },
  claim: { width: 158, height: 175 },
  dots: { height: 40, flexDirection: 'row' },
});

/*
 * Shows a scrollable list of logged events, where tapping a card opens or closes its details. The
 * list holds the state, so at most one card is open at a time. Each card only gets its event,
 * whether it is open, and a callback that reports the tap back to the list. The events come in
 * oldest first and are reversed for display on each render.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { type AnalyticsEvent } from '../analytics/AnalyticsEventsStack';
import { date } from '../dates/FDate';
import { colors } from './colors';
import { Touchable } from './Touchable';

/** The events that the app has sent since it started, the newest first. */
export function AnalyticLogger({ eventData }: { eventData: AnalyticsEvent[] }) {
  // The position of the open card in the reversed list, or undefined while all are closed.
  const [openCard, setOpenCard] = useState<number>();

  // Tapping the open card closes it, and tapping another one moves the opening there: with card 2
  // open, a tap on 0 leaves only 0 open.
  const toggleEventAttributes = (card: number) => setOpenCard(card === openCard ? undefined : card);

  // toReversed returns a new array, so the caller's list keeps its order. Of three events, the one
  // logged last gets index 0.
  return (
    <FlatList
      data={eventData.toReversed()}
      keyExtractor={(_, index) => String(index)}
      extraData={openCard}
      style={styles.list}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <EventCard
          event={item}
          isOpen={index === openCard}
          onPress={() => toggleEventAttributes(index)}
        />
      )}
    />
  );
}

interface EventCardProps {
  event: AnalyticsEvent;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Attribute values pass through String because React renders nothing for a bare true or false. An
 * event that went to no service shows no brackets.
 */
function EventCard({ event, isOpen, onPress }: EventCardProps) {
  const { eventName, eventAttributes, loggedOn, timeStamp } = event;
  return (
    <View style={styles.card}>
      <Touchable aria-expanded={isOpen} onPress={onPress}>
        <Text style={[styles.text, styles.name]}>{eventName}</Text>
        {loggedOn.length > 0 && <Text style={styles.text}>[{loggedOn.join(', ')}]</Text>}
      </Touchable>
      {isOpen && (
        <>
          <Text style={styles.text}>Event Attributes:</Text>
          {Object.entries(eventAttributes).map(([name, value]) => (
            <Text key={name} style={styles.text}>
              {name}: {String(value)}
            </Text>
          ))}
          <Text style={styles.text}>{formatTimestamp(timeStamp)}</Text>
        </>
      )}
    </View>
  );
}

/**
 * Uses the device's time zone and ends in three digits of milliseconds, which tells apart events
 * within the same second: 5 ms shows as 005.
 */
const formatTimestamp = (timeStamp: number) => date(timeStamp).format('HH:mm:ss:SSS');

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.logBackground },
  content: { padding: 8, gap: 8 },
  card: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: colors.logCard },
  text: { fontSize: 16, color: colors.white },
  name: { fontWeight: 'bold' },
});

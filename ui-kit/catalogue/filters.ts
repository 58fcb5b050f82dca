/** Sample data that the filters share. */
export const priceData = {
  minLimit: 0,
  maxLimit: 30000,
  granularity: 100,
  minValue: 0,
  maxValue: 30000,
  changed: false,
  actualMaxLimit: 100000,
};

/**
 * The name is also used as the id, so two slots in one list need different names.
 */
const slot = (name: string, from: string, to: string, displayRange: string) => ({
  id: name,
  name,
  timeRange: { from, to },
  displayRange,
  selected: false,
});

/**
 * The slots follow each other without gaps: each starts when the one before ends, and the last
 * ends at midnight, where the first starts. The outer two therefore name only one limit in
 * `displayRange`.
 */
export const timeSlots = [
  slot('Early morning', '12:00 AM', '06:00 AM', 'Before 06:00 AM'),
  slot('Morning', '06:00 AM', '12:00 PM', '06:00 AM - 12:00 PM'),
  slot('Afternoon', '12:00 PM', '06:00 PM', '12:00 PM - 06:00 PM'),
  slot('Evening', '06:00 PM', '12:00 AM', 'After 06:00 PM'),
];

export const cities = { sourceCity: 'Delhi', destinationCity: 'Chandigarh' };

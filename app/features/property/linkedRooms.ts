/**
 * The rooms that a link asks for. The lists must have equal lengths: otherwise each room gets the
 * plain rate plan, or the hotel chooses the rooms.
 */
export function readLinkedRooms(
  occupancy: string[] = [],
  roomTypes: string[] = [],
  ratePlans: string[] = [],
) {
  if (roomTypes.length === 0 || roomTypes.length !== occupancy.length) return undefined;
  const hasPlans = ratePlans.length === roomTypes.length;
  const rooms = roomTypes.map((roomType, index) => ({
    roomTypeId: parseInt(roomType, 10),
    occupancy: parseInt(occupancy[index] ?? '', 10),
    ratePlan: (hasPlans && ratePlans[index]) || 'EP',
  }));
  return rooms.every((room) => room.roomTypeId && room.occupancy) ? rooms : undefined;
}

/**
 * Returns the rooms that a link asks for. The first items of the three lists describe the first
 * room, the second items the second room, and so on. If rate plans are missing, the rooms are
 * without meals. If room types or guests are missing, the hotel chooses the rooms.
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

/** Properties for something pressable: a touch so many points outside its edges still counts. */
export const reach = (points: number) => ({ hitSlop: points });

/** "points" as "Points"; the rest stays as it is. */
export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** What the page's URL asks to simulate: "cancelled" for `?share=cancelled`. The README lists the names. */
export const simulationOf = (name: string): string | null => new URLSearchParams(window.location.search).get(name);

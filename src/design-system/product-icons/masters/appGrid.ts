import type { Block, Marks } from '../draw/block';
import { rect } from '../draw/outlines';

/** App tiles in rows from the upper left; one path a colour. */
export function appGrid(at: Block, x: number, top: number, step: number, rows: string[][]): Marks {
  const tiles = rows.flatMap((row, line) =>
    row.map((colour, column) => ({
      colour,
      tile: rect(x + column * step, top - line * step - step * 0.78, step * 0.78, step * 0.78, step * 0.16),
    })),
  );
  return [...new Set(tiles.map(({ colour }) => colour))].map((colour) =>
    at.front(
      tiles.filter((tile) => tile.colour === colour).flatMap(({ tile }) => tile),
      colour,
    ),
  );
}

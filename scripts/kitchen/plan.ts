import type { vessels } from './vessels';

/** A food on the plate: which piece, how many, and whether sauce clings to it. */
export interface Part {
  piece: string;
  count: number;
  coat?: [color: string, much: number];
  /** Laid in a row like tiles instead of in a heap. */
  fan?: boolean;
  /** Early parts lie below, late ones on top. */
  order?: number;
}

export interface Spot {
  x?: number;
  y?: number;
  /** Share of the vessel's radius. */
  r?: number;
}

/** What the cook does, one after the other; places are shares of the vessel's radius. */
export type Move =
  | {
      do: 'liquid';
      ml: number;
      color: string;
      color2: string;
      look?: string;
      swirl?: number;
      browned?: number;
      sink?: number;
    }
  | ({
      do: 'mound';
      ml: number;
      color: string;
      color2?: string;
      grain?: string;
      mash?: boolean;
    } & Spot)
  | { do: 'nest'; grams: number; color: string; color2: string; thick: number }
  | ({ do: 'toss'; parts: Part[] } & Spot)
  | { do: 'parts'; parts: Part[]; from?: number; arc?: number; out?: number }
  | {
      do: 'lay';
      piece: string;
      x: number;
      y: number;
      turn?: number;
      coat?: [string, number];
      fixed?: boolean;
    }
  | { do: 'settle' }
  | ({
      do: 'pour';
      color: string;
      color2: string;
      size: number;
      thick?: number;
      look?: string;
      lumps?: number;
    } & Spot)
  | ({ do: 'drizzle'; color: string; ml: number; look?: string } & Spot)
  | ({ do: 'scatter'; piece: string; count: number; sink?: number; above?: boolean } & Spot)
  | { do: 'roll'; filling: Part[] }
  | { do: 'pocket'; filling: Part[] }
  /** Sauce in a cup of its own. */
  | { do: 'cup'; color: string; color2: string; x: number; y: number }
  | { do: 'beside'; piece: string; count: number };

/** Everything a picture depends on. */
export interface Plan {
  /** Seed of the layout. */
  id: string;
  vessel: keyof typeof vessels;
  /** Body and rim of the vessel, table, cloth. */
  colors: readonly [string, string, string, string];
  cutlery: 'fork' | 'spoon' | 'none';
  moves: Move[];
}

import { readFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';
import type { NutrientSet } from '../../src/nutrition/diary/diary-core';

/** A food of the USDA Standard Reference; a missing number is an unknown value. */
export interface UsdaFood {
  fdc: number;
  description: string;
  /** Values per 100 g, by the rules that this system's records follow. */
  per100: NutrientSet;
  /** Household measures such as "1 fl oz", with their weight. */
  measures: { amount: number; name: string; grams: number }[];
}

/** A food of the national table, its texts exactly as published. */
export interface NationalFood {
  code: number;
  name: string;
  nameEn: string;
  synonym: string;
  group: string;
  groupEn: string;
  remark: string;
  sodiumMg: number | null;
  per100: NutrientSet;
}

/** Fields may be quoted; a quote inside a quoted field is doubled. */
export function readCsv(text: string): Record<string, string>[] {
  const rows = text
    .trimEnd()
    .split(/\r?\n/)
    .map((line) =>
      [...line.matchAll(/(?:^|,)(?:"((?:[^"]|"")*)"|([^,]*))/g)].map(
        ([, quoted, plain]) => quoted?.replaceAll('""', '"') ?? plain ?? '',
      ),
    );
  const [header = [], ...body] = rows;
  return body.map((row, index) => {
    if (row.length !== header.length) throw new Error(`Line ${index + 2} has ${row.length} fields`);
    return Object.fromEntries(header.map((name, column) => [name, row[column]!]));
  });
}

function known(text: string | undefined, what: string): number {
  const value = Number(text);
  if (!text || !Number.isFinite(value) || value < 0) throw new Error(`No value for ${what}`);
  return value;
}

const knownOrNull = (text: string | undefined, what: string): number | null =>
  text === '' ? null : known(text, what);

/** Salt in grams from sodium in milligrams, not rounded. */
const saltOf = (sodiumMg: number | null): number | null =>
  sodiumMg === null ? null : (sodiumMg * 2.5) / 1000;

/** Sums and products of decimals, without the dust of binary arithmetic. */
export const tidy = (value: number): number => Number(value.toFixed(5));

export function readUsda(text: string): Map<number, UsdaFood> {
  const foods = readCsv(text).map((row): UsdaFood => {
    const value = (column: string): number | null =>
      knownOrNull(row[column], `${column} of ${row.fdc}`);
    const fiber = value('fiber');
    const total = known(row.carbohydrate, `carbohydrate of ${row.fdc}`);
    // The source counts fibre among the carbohydrates; without its fibre the rest is unknown.
    const carbs = fiber === null ? null : tidy(total - fiber);
    if (carbs !== null && carbs < 0) throw new Error(`More fibre than carbohydrate in ${row.fdc}`);
    return {
      fdc: known(row.fdc, 'number'),
      description: row.description!,
      per100: {
        kcal: known(row.kcal, `energy of ${row.fdc}`),
        protein: value('protein'),
        carbs,
        sugars: value('sugars'),
        fat: value('fat'),
        saturated: value('saturated'),
        fiber,
        salt: saltOf(value('sodium_mg')),
      },
      measures: [...row.measures!.matchAll(/([\d.]+) ([^;]+?) = ([\d.]+) g/g)].map(
        ([, amount, name, grams]) => ({
          amount: Number(amount),
          name: name!,
          grams: Number(grams),
        }),
      ),
    };
  });
  return new Map(foods.map((food) => [food.fdc, food]));
}

/** Infant and clinical formulas are no food for this application, and some are per 100 ml. */
const LEFT_OUT = 'Flesvoeding en preparaten';

export function readNational(text: string): Map<number, NationalFood> {
  const foods = readCsv(text)
    .filter((row) => row.Voedingsmiddelgroep !== LEFT_OUT)
    .map((row): NationalFood => {
      const code = known(row['NEVO-code'], 'code');
      if (row['Hoeveelheid/Quantity'] !== 'per 100g') throw new Error(`${code} is not per 100 g`);
      const value = (column: string): number | null =>
        knownOrNull(row[column], `${column} of ${code}`);
      const sodiumMg = value('NA (mg)');
      return {
        code,
        name: row['Voedingsmiddelnaam/Dutch food name']!,
        nameEn: row['Engelse naam/Food name']!,
        synonym: row.Synoniem!,
        group: row.Voedingsmiddelgroep!,
        groupEn: row['Food group']!,
        remark: row.Opmerking!,
        sodiumMg,
        per100: {
          kcal: known(row['ENERCC (kcal)'], `energy of ${code}`),
          protein: value('PROT (g)'),
          carbs: value('CHO (g)'),
          sugars: value('SUGAR (g)'),
          fat: value('FAT (g)'),
          saturated: value('FASAT (g)'),
          fiber: value('FIBT (g)'),
          salt: saltOf(sodiumMg),
        },
      };
    })
    .sort((one, other) => one.code - other.code);
  return new Map(foods.map((food) => [food.code, food]));
}

export const readSource = (name: string): string =>
  gunzipSync(readFileSync(new URL(`tables/${name}.gz`, import.meta.url))).toString();

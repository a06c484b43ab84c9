import type { NutrientSet } from '../diary-core';
import table from './national.generated.json';
import type { AppCategory, BuiltInProduct } from './product';
import { nationalTableSite } from './sources';

/** A food of the national table: always the same fifteen fields. */
export type NationalProduct = BuiltInProduct &
  Required<
    Pick<
      BuiltInProduct,
      | 'source'
      | 'nevo'
      | 'sourceGroup'
      | 'sourceGroupEn'
      | 'sourceSodiumMg'
      | 'sourceNote'
      | 'sourceURL'
      | 'note'
    >
  >;

type Row = readonly [
  code: number,
  name: string,
  nameEn: string,
  synonym: string,
  group: number,
  remark: string,
  sodiumMg: number | null,
  kcal: number,
  protein: number | null,
  carbs: number | null,
  sugars: number | null,
  fat: number | null,
  saturated: number | null,
  fiber: number | null,
];

const categories: Readonly<Record<string, AppCategory>> = {
  'Aardappelen en knolgewassen': 'Rijst, pasta & aardappel',
  'Graanproducten en meelsoorten': 'Rijst, pasta & aardappel',
  Groente: 'Groente',
  Fruit: 'Fruit',
  Eieren: 'Vlees, vis & ei',
  'Vlees en gevogelte': 'Vlees, vis & ei',
  'Vis, schaal- en schelpdieren': 'Vlees, vis & ei',
  Peulvruchten: 'Plantaardig',
  'Hartige snacks en zoutjes': 'Snacks & zoet',
  'Kruiden en specerijen': 'Sauzen & smaakmakers',
  'Noten en zaden': 'Noten & zaden',
  Brood: 'Brood & beleg',
  'Gebak en koek': 'Snacks & zoet',
  'Melk en melkproducten': 'Zuivel & ontbijt',
  'Vleesvervangers en zuivelvervangers': 'Plantaardig',
  Kaas: 'Brood & beleg',
  'Vetten en oliën': 'Sauzen & smaakmakers',
  Vleeswaren: 'Brood & beleg',
  'Samengestelde gerechten': 'Soepen & gerechten',
  'Suiker, snoep, zoet beleg en zoete sauzen': 'Snacks & zoet',
  'Alcoholische dranken': 'Dranken',
  'Niet-alcoholische dranken': 'Dranken',
  'Hartige sauzen': 'Sauzen & smaakmakers',
  Diversen: 'Overig',
  'Hartig broodbeleg': 'Brood & beleg',
  Soepen: 'Soepen & gerechten',
};

const note =
  'NEVO-online versie 2025/9.0, RIVM, Bilthoven. Zout berekend uit natrium × 2,5. Weeg in de toestand die in de naam staat.';

const groups = table.groups as [dutch: string, english: string][];

function product(row: Row): NationalProduct {
  const [code, name, nameEn, synonym, group, sourceNote, sodiumMg, ...values] = row;
  const [kcal, protein, carbs, sugars, fat, saturated, fiber] = values;
  const salt = sodiumMg === null ? null : (sodiumMg * 2.5) / 1000;
  const per100: NutrientSet = { kcal, protein, carbs, sugars, fat, saturated, fiber, salt };
  const [sourceGroup, sourceGroupEn] = groups[group]!;
  return {
    id: `food-nevo-${code}`,
    name,
    nameEn,
    category: categories[sourceGroup]!,
    unit: 'g',
    per100,
    aliases: [synonym],
    source: 'nevo',
    nevo: String(code),
    sourceGroup,
    sourceGroupEn,
    sourceSodiumMg: sodiumMg,
    sourceNote,
    sourceURL: nationalTableSite,
    note,
  };
}

/** The Dutch national food composition table, by ascending code. */
export const nationalFoods = (): NationalProduct[] =>
  (table.rows as unknown as readonly Row[]).map(product);

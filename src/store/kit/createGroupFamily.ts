import { createActionGroup, type Entry } from './createActionGroup';

/** A name with a star where the family's common name goes: '*WH', 'auditQaqc*'. */
type Pattern = `${string}*${string}`;

type Fill<Name extends Pattern, Common> = Name extends `${infer Before}*${infer After}`
  ? `${Before}${Before extends '' ? Common & string : Capitalize<Common & string>}${After}`
  : never;

const fill = (pattern: Pattern, common: string) =>
  pattern.replace('*', pattern.startsWith('*') ? common : common.charAt(0).toUpperCase() + common.slice(1));

type Entries = Record<string, Entry>;
type Group<Table extends Entries> = ReturnType<typeof createActionGroup<string, Table>>;
type Creators<Table extends Entries> = Group<Table>['actions'];
type TypeName<Table extends Entries> = keyof Group<Table>['actionTypes'];

/**
 * Action groups that differ in nothing but their names:
 *
 *     const ticketGroup = createGroupFamily({ getListRequest: ['REQUEST_GETLIST_REQUEST', payload<Page>] });
 *     const requestWHGroup = ticketGroup('Request', '*WH', '*_WH');
 *
 * `actions` and `actionTypes` carry the group's own names, for the screens. `common` is the same group under
 * the names of the table, for the slices and workers that are written once for all of them.
 */
export function createGroupFamily<const Table extends Entries>(table: Table) {
  return function createMember<
    const Prefix extends string,
    const CreatorName extends Pattern,
    const TypePattern extends Pattern,
  >(prefix: Prefix, creatorName: CreatorName, typeName: TypePattern) {
    const group = createActionGroup(
      prefix,
      Object.fromEntries(
        Object.entries(table).map(([creator, [type, ...payload]]) => [
          fill(creatorName, creator),
          [fill(typeName, type), ...payload] as const,
        ]),
      ),
    );

    const common = {
      actions: Object.fromEntries(
        Object.keys(table).map((creator) => [creator, group.actions[fill(creatorName, creator)]]),
      ),
      actionTypes: Object.fromEntries(
        Object.values(table).map(([type]) => [type, group.actionTypes[fill(typeName, type)]]),
      ),
      createSlice: (initialState: object, handlers: object) =>
        group.createSlice(
          initialState,
          Object.fromEntries(
            Object.entries(handlers).map(([type, handle]) => [fill(typeName, type), handle as never]),
          ),
        ),
    };

    return {
      actions: group.actions as unknown as {
        [Name in keyof Creators<Table> as Fill<CreatorName, Name>]: Creators<Table>[Name];
      },
      actionTypes: group.actionTypes as unknown as {
        [Name in TypeName<Table> as Fill<TypePattern, Name>]: `${Prefix}/${Fill<TypePattern, Name>}`;
      },
      common: common as unknown as Pick<Group<Table>, 'actions' | 'actionTypes' | 'createSlice'>,
    };
  };
}

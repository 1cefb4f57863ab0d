/** One column for each permission, and for each resource a row of marks. Kept as it is in the stored user. */
export interface EncodedBitfield {
  permissions: readonly string[];
  resources: Readonly<Record<string, string>>;
}

export interface EntriesOptions {
  /** Only the entries of this resource. */
  resource?: string;
}

export interface BitfieldEntry {
  resource: string;
  permission: string;
  /** Nothing when the permission was never evaluated for the resource. */
  value: boolean | undefined;
}

export class UnknownPermissionException extends Error {
  constructor(readonly permission: string) {
    super(`Unknown permission '${permission}'`);
  }
}

export class UnknownResourceException extends Error {
  constructor(readonly resource: string) {
    super(`Unknown resource '${resource}'`);
  }
}

const granted = '1';
const refused = '0';
const notEvaluated = '-';

/** Which permissions hold for which resources. What the table does not know is not granted. */
export class PermissionBitfield {
  private constructor(
    private readonly columns: ReadonlyMap<string, number>,
    private readonly rows: Map<string, string>,
  ) {}

  static createUninitialized(resources: Iterable<string>, permissions: Iterable<string>): PermissionBitfield {
    const columns = new Map([...new Set(permissions)].map((permission, column) => [permission, column]));
    const row = notEvaluated.repeat(columns.size);
    return new PermissionBitfield(columns, new Map([...resources].map((resource) => [resource, row])));
  }

  static decode({ permissions, resources }: EncodedBitfield): PermissionBitfield {
    return new PermissionBitfield(
      new Map(permissions.map((permission, column) => [permission, column])),
      new Map(Object.entries(resources)),
    );
  }

  encode(): EncodedBitfield {
    return { permissions: [...this.columns.keys()], resources: Object.fromEntries(this.rows) };
  }

  check(resource: string, permission: string): boolean {
    const column = this.columns.get(permission);
    return column !== undefined && this.rows.get(resource)?.[column] === granted;
  }

  set(resource: string, permission: string, value: boolean): void {
    const column = this.columns.get(permission);
    const row = this.rows.get(resource);
    if (column === undefined) throw new UnknownPermissionException(permission);
    if (row === undefined) throw new UnknownResourceException(resource);
    this.rows.set(resource, row.slice(0, column) + (value ? granted : refused) + row.slice(column + 1));
  }

  *entries({ resource: only }: EntriesOptions = {}): Generator<BitfieldEntry> {
    for (const [resource, row] of this.rows) {
      if (only !== undefined && only !== resource) continue;
      for (const [permission, column] of this.columns) {
        const mark = row[column];
        yield { resource, permission, value: mark === notEvaluated ? undefined : mark === granted };
      }
    }
  }

  get size(): number {
    return this.rows.size * this.columns.size;
  }
}

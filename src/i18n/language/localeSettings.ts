import { defaultLocale, isAvailableLocale, type Locale } from './locales';

export interface LocaleStore {
  getLocale(): string | undefined;
  setLocale(tag: string): void;
}

export type LocaleObserver = (tag: string) => void;

/** The carer's choice of language: kept in a store that is bound once it has been read, told to whoever applies it. */
export class LocaleSettings {
  private readonly observers: LocaleObserver[] = [];
  private store: LocaleStore | undefined;

  setStore(store: LocaleStore): void {
    this.store = store;
    if (!store.getLocale()) store.setLocale(defaultLocale);
    this.notify(this.getLocale());
  }

  getAndObserve(observer: LocaleObserver): void {
    this.observers.push(observer);
    observer(this.getLocale());
  }

  change(tag: string): void {
    this.store?.setLocale(tag);
    this.notify(tag);
  }

  getLocale(): Locale {
    const tag = this.store?.getLocale();
    return isAvailableLocale(tag) ? tag : defaultLocale;
  }

  notify(tag: string): void {
    this.observers.forEach((observer) => observer(tag));
  }
}

export const settings = new LocaleSettings();

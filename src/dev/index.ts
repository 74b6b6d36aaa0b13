/** What only a development page and the tests' page have: every *.dev.ts here sets itself up when it is imported. */
import.meta.glob('./*.dev.ts', { eager: true });

export {};

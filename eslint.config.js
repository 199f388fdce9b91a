const { readdirSync } = require('node:fs');

const expo = require('eslint-config-expo/flat');

/** The floors of the house, lowest first: nothing imports from above itself. */
const floors = ['platform', 'config', 'store', 'data', 'navigation', 'components', 'features', 'app'];
const features = readdirSync('src/features');

const walls = [
  {
    target: './src',
    from: ['./backend', './e2e', './jest', './scripts'],
    // Examples for the sweep say who uses a screen.
    except: ['world/employees.ts'],
    message: 'What ships needs nothing that is there for developers.',
  },
  ...floors.slice(0, -1).map((floor, index) => ({
    target: `./src/${floor}`,
    from: floors.slice(index + 1).map((higher) => `./src/${higher}`),
    message: 'Nothing imports from a floor above its own. ARCHITECTURE.md names them.',
  })),
  ...features.map((feature) => ({
    target: `./src/features/${feature}`,
    from: './src/features',
    except: [feature, ...features.map((other) => `${other}/shared`)],
    message: 'Other features may only be used through their shared folder.',
  })),
];

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', 'ios/**', '**/__generated__/**', 'src/resources/**/*.js'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'separate-type-imports' }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      // A GraphQL fragment stands on its own: only the compiler reads it.
      'no-unused-expressions': ['error', { allowShortCircuit: true, allowTaggedTemplates: true }],
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'FunctionDeclaration[id.name=/^([A-Z]|use[A-Z])/] > BlockStatement > VariableDeclaration > VariableDeclarator > CallExpression[callee.name="dayjs"][arguments.length=0]',
          message: "React's compiler computes this once and keeps it. `useToday()` follows the day.",
        },
        {
          selector:
            'JSXOpeningElement[name.name=/^(ScrollView|FlatList|SectionList)$/]:not(:has(JSXSpreadAttribute, JSXAttribute[name.name="keyboardShouldPersistTaps"]))',
          message:
            'While the keyboard is up, a phone takes the first tap in it for nothing but closing the keyboard.',
        },
        {
          selector: 'JSXIdentifier[name="TextInput"]',
          message:
            "In a dialog, a phone would be told the former text at each key. Take the kit's `TextField`.",
        },
      ],
      // React's compiler leaves a function that it can't read as it is, in silence; then it draws more than it must.
      'react-hooks/todo': 'error',
      'react-hooks/invariant': 'error',
      // Libraries, then the app, then what is nearby, with a line between them: `npx eslint --fix FILE` sorts it.
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: [],
          'newlines-between': 'always',
        },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.test.*'],
    rules: {
      'import/no-restricted-paths': ['error', { zones: walls }],
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: "The phones' engine doesn't know it: sort a copy." },
      ],
    },
  },
  {
    files: ['scripts/**', 'backend/**', 'e2e/**'],
    rules: { 'no-console': 'off', '@typescript-eslint/no-require-imports': 'off' },
  },
];

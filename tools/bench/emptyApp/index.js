// The baseline of the bench: the least an app of this stack can be, with one query, a long list and a second tab.
import 'expo';
import 'react-native-gesture-handler';
import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/**
 * The header is built once, when the module loads, so the token must be in `sessionStorage` by
 * then. The optional chaining lets the bundle load on phones, which have no such storage.
 */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({
    uri: `${process.env.EXPO_PUBLIC_BENCH_SERVICE}/graphql`,
    headers: { Authorization: `Bearer ${globalThis.sessionStorage?.emptyAppToken}` },
  }),
});

const LINK_TITLES = gql`
  query LinkTitles {
    getLinks(numberOfLinks: 10, skip: 0, status: ACTIVE) {
      items {
        id
        title
      }
    }
  }
`;

/**
 * Draws nothing until the query answers. Then the ten links are repeated to fill 1000 rows without
 * paging: row 23 shows the title at index 23 % 10 = 3.
 */
function Links() {
  const links = useQuery(LINK_TITLES).data?.getLinks.items;
  if (!links) return null;
  const titles = Array.from({ length: 1000 }, (_, index) => links[index % links.length].title);
  return <FlashList data={titles} renderItem={({ item }) => <Text style={{ padding: 24 }}>{item}</Text>} />;
}

/**
 * Gives the tab bar a second place to go, so that switching tabs can be timed here too.
 */
const Shop = () => <Text>Nothing here</Text>;

const Tab = createBottomTabNavigator();

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Tab.Navigator>
        <Tab.Screen name="Links" component={Links} />
        <Tab.Screen name="Shop" component={Shop} />
      </Tab.Navigator>
    </NavigationContainer>
  </ApolloProvider>
));

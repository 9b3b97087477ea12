namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Puts the baskets into the grass, filled by lot.</summary>
public sealed class PMP_SetCards : Component
{
    static readonly Vector2 middle = new(-278, -134), room = new(700, 420), basket = new(170, 168);

    public IEnumerable<PMP_Cards> Cards => Object.Children.Select(it => it.Find<PMP_Cards>()).OfType<PMP_Cards>();

    /// <param name="wanted">With the fish there is much bread too, in later levels also fish with the bread.</param>
    /// <param name="level">From 0 on.</param>
    public void CreateCards(PMP_GameSettings settings, int level, Kind wanted, Action<PMP_Cards> click)
    {
        foreach (SceneObject old in Object.Children.ToArray()) old.DestroyNow();
        List<Kind> kinds =
        [
            .. Enumerable.Repeat(Kind.Fish, settings.Fishes + (wanted == Kind.Fish ? 0 : 3 * level)),
            .. Enumerable.Repeat(Kind.Bread, settings.Breads + (wanted == Kind.Fish ? 3 + level : 0)),
            .. Enumerable.Repeat(Kind.Wolf, settings.Wolves),
        ];
        kinds.AddRange(Enumerable.Repeat(Kind.Nothing, settings.Cards - kinds.Count));
        kinds.Shuffle();
        var (places, size) = CardRows.Lay(settings.Cards, basket, room, most: 1.3f);
        for (int i = 0; i < places.Length; i++) Object.Add(new SceneObject("Basket", places[i] + middle, size) { new PMP_Cards(i + 1, kinds[i], click) });
    }
}

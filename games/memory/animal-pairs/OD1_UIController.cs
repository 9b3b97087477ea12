namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Lays the heads into the grass, and lets those who have found each other go and drink.</summary>
sealed class OD1_UIController() : PairTable(LastPicture.Next, LastPicture.Alone())
{
    /// <summary>A head with its gap, and the grass for all of them.</summary>
    static readonly Vector2 head = new(150, 130), room = new(1180, 360);

    const float Middle = 54, Largest = 1.4f;

    public required Shore shore;

    /// <summary>Behind the shore.</summary>
    public required SceneObject grid;

    protected override bool HasClock => !AppController.IsOneOfTheSmallest;

    protected override IEnumerable<SceneObject> Deal(int level)
    {
        OD1_LevelSettings settings = OD1_LevelSettings.All[level];
        foreach (SceneObject old in grid.Children.ToArray()) old.Destroy();
        shore.Expect(settings.Couples);
        List<Gap> cards = [.. settings.Couples.SelectMany((couple, id) => new[] { new Gap(id, couple.He, ClickCard), new Gap(id, couple.She, ClickCard) })];
        cards.Shuffle();
        var (places, size) = CardRows.Lay(settings.Rows, head, room);
        float wider = room.X / (settings.Rows.Max() * head.X * size);           // few heads have the whole grass too
        for (int i = 0; i < cards.Count; i++)
            grid.Add(new SceneObject("Place", at: (places[i].X * wider, places[i].Y + Middle), scale: MathF.Min(size, Largest)) { cards[i] });
        return cards;
    }

    protected override IEnumerator<Wait> Join(SceneObject one, SceneObject other) => Gap.Meet(one, other, shore);
}

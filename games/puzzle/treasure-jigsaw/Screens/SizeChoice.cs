namespace Kelmo.Games.TesouroCeu;

/// <summary>How many pieces? The week's first picture lies there in four, nine and sixteen.</summary>
sealed class SizeChoice : SceneObject
{
    const float Apart = 390;

    public SizeChoice() : base("Sizes")
    {
        bool isAsked = StageSelectionController.m_currentLevelSelected < 0 || TesouroManager.CurrentStage == GameStage.First;
        Younger = Row("Younger", isAsked ? [GameDifficulty._2x2, GameDifficulty._3x3] : []);
        Older = Row("Older", isAsked ? Enum.GetValues<GameDifficulty>() : []);
        Add([Younger, Older]);
        IsFarOff = true;                                              // the clouds come first
    }

    public SceneObject Younger { get; }

    public SceneObject Older { get; }

    public Action<int>? Chosen { get; set; }

    SceneObject Row(string name, GameDifficulty[] sizes)
    {
        SceneObject[] cards = [.. sizes.Select((size, i) => new SceneObject("Card", at: ((i - (sizes.Length - 1) / 2f) * Apart, -90))
        {
            new SceneObject($"{TesouroManager.DIFFICULTY_TO_PIECES[size]} pieces") { new PopIn(i * 0.15f), Card(size) },
        })];
        if (cards.Length == 2) cards[0].Add(new Beckon());            // the smallest can't read the numbers: the fewest pieces are theirs
        if (cards.Length > 0) cards[0].Add(WayOn.HandFor(cards[0]));
        float aside = Apart * (cards.Length - 1) / 2f;
        return new SceneObject(name, active: false) { new Onlookers([new(-aside, -50), new(aside, -50)], scale: 1.7f, Gesture.Idle), cards };
    }

    CardButton Card(GameDifficulty size)
    {
        Picture look = Pictures.InPieces(Week.Now.Pictures[0].Whole, StoryPicture.Side(size));
        string number = $"{TesouroManager.DIFFICULTY_TO_PIECES[size]}";
        return new(look, number, Sky, () => Chosen?.Invoke((int)size), width: 350, height: 350, wordSize: 52) { Once = true };
    }
}

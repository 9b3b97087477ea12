namespace Kelmo.Games.FiguraMaluca;

/// <summary>What all screens share: toys and their drums, out in the story's land.</summary>
static class Fair
{
    /// <summary>Head, middle and feet, with the five toys and Grumo in each.</summary>
    public static Row[] Rows() => [.. Row.Names.Select((_, i) => new Row(i, [.. Week.Now.Figures, ToyMaker.Grumo], Week.Now.HasTelevisions))];

    /// <summary>The land on a bright day, and the music that goes with the week.</summary>
    public static SceneObject[] Land() =>
    [
        new("Music") { new BackgroundMusic(Week.Now.Music) },
        new Prop(StoryLook.Now.LandAt(Daylight.Noon)),
    ];

    /// <summary>The rows on top of each other, with what holds them together.</summary>
    public static SceneObject[] Stack(Row[] rows) => Week.Now.HasTelevisions
        ? [new Prop(Pictures.Aerial, at: (0, 300)), .. rows]
        : [new Prop(Pictures.Post), .. rows, .. rows.Select((row, i) => new Prop(Pictures.Rim, at: (0, row.Y - Toy.HeightOf(i) / 2 - 4)))];
}

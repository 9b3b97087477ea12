namespace Kelmo.Games.FiguraMaluca;

/// <summary>What all screens in the toy shop share.</summary>
static class Shop
{
    /// <summary>Head, middle and feet, with the five toys and Grumo in each.</summary>
    public static Row[] Rows() => [.. Row.Names.Select((_, i) => new Row(i, [.. Week.Now.Figures, ToyMaker.Grumo], Week.Now.HasTelevisions))];

    /// <summary>The shop's window, and the music that goes with the week.</summary>
    public static SceneObject[] Room() =>
    [
        new("Music") { new BackgroundMusic(Week.Now.Music) },
        new Prop(Week.Now.Shop),
    ];

    public static SceneObject[] Shelves() => [new Prop(Pictures.Shelf, at: (-455, -44)), new Prop(Pictures.Shelf, at: (465, -44))];

    /// <summary>The rows on top of each other, with what holds them together.</summary>
    public static SceneObject[] Stack(Row[] rows) => Week.Now.HasTelevisions
        ? [new Prop(Pictures.Aerial, at: (0, 300)), .. rows]
        : [new Prop(Pictures.Post), .. rows, .. rows.Select((row, i) => new Prop(Pictures.Rim, at: (0, row.Y - Toy.HeightOf(i) / 2 - 4)))];

    /// <summary>They stand in the street with their noses on the glass.</summary>
    public static SceneObject[] Onlookers()
    {
        Figure child = Cast.Children[(int)AppController.SELECTED_WEEK % Cast.Children.Count];
        Picture back = child.Picture(Pose.Stand with { Behind = true, Turn = 0 });
        return
        [
            new("Child", at: (-500, -610), scale: 2.1f) { new Image(back), new Sway(1.5f, 4) },
            new("Dog", at: (520, -335)) { new Image(Pictures.Dog), new Sway(3, 2.6f) },
        ];
    }
}

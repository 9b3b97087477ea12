namespace Kelmo.Games.OJovemRico;

/// <summary>What the coins are for: people of the market with coins in their bowls and a heart over their heads.</summary>
static class GladPeople
{
    /// <summary>Somebody with the heart over his head, and the room that he needs beside him.</summary>
    const float High = 280, Wide = 168;

    static readonly int[] who = [7, 4, 2, 9];

    /// <param name="height">Their feet are near its lower edge.</param>
    public static SceneWindow Window(float width, float height)
    {
        float size = height / High;
        return new SceneWindow(width, height,
        [
            new Prop(Lane.View, at: (0, 10), scale: width / 1280),
            .. who.Select((one, i) => Glad(one, (i - (who.Length - 1) / 2f) * Wide * size, 12 - height / 2, size)),
        ]);
    }

    static SceneObject Glad(int one, float x, float ground, float size)
    {
        var view = new FigureView(Cast.Crowd[one], Pictures.Thanks);
        return new SceneObject("Glad", at: (x, ground), scale: size) { view, new Prop(Ui.Heart, at: (0, 212), scale: 0.8f) };
    }
}

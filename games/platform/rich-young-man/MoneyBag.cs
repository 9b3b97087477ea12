namespace Kelmo.Games.JovemRico;

/// <summary>On Kiro's back. What he gathers drops into it; with all the money of the level it is larger than he.</summary>
/// <param name="all">So much money lies on the way.</param>
sealed class MoneyBag(OJR_GameController game, FigureView kiro, int all) : Component
{
    const float Least = 0.45f, Most = 2.3f, Back = 34, PerSecond = 4;

    /// <summary>A coin falls from so high into the bag's mouth.</summary>
    const float High = 190, Mouth = 92, Falls = 0.3f, Coin = 0.6f;

    int held;

    protected override void OnFrame()
    {
        float size = Smooth.Approach(Object.Scale.Y, float.Lerp(Least, Most, MathF.Sqrt(Math.Clamp((float)game.m_coins / all, 0, 1))), PerSecond);
        float side = kiro.FacesLeft ? 1 : -1;
        Object.Scale = new Vector2(size);
        Object.Position = new Vector2(side * (Back + 20 * size), 34);
        if (game.m_coins > held) Drop(Coin / size);
        held = game.m_coins;
    }

    void Drop(float scale)
    {
        var coin = new Prop(Pictures.Coin, at: (0, High), scale, name: "Dropping coin");
        Object.Add(coin);
        coin.SlideTo(new Vector2(0, Mouth), Falls, Ease.InQuad).Then(coin.Destroy);
    }
}

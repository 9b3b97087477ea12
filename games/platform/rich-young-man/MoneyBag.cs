namespace Kelmo.Games.JovemRico;

/// <summary>On Kiro's back. With all the money of the level it is larger than he.</summary>
/// <param name="all">So much money lies on the way.</param>
sealed class MoneyBag(OJR_GameController game, FigureView kiro, int all) : Component
{
    const float Least = 0.45f, Most = 2.3f, Back = 34, PerSecond = 4;

    protected override void OnFrame()
    {
        float size = Smooth.Approach(Object.Scale.Y, float.Lerp(Least, Most, MathF.Sqrt(Math.Clamp((float)game.m_coins / all, 0, 1))), PerSecond);
        float side = kiro.FacesLeft ? 1 : -1;
        Object.Scale = new Vector2(size);
        Object.Position = new Vector2(side * (Back + 20 * size), 34);
    }
}

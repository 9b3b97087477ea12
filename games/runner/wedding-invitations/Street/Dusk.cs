namespace Kelmo.Games.Casamento1;

/// <summary>The sun goes down with the clock: who can't read it sees in the sky how late it is.</summary>
sealed class Dusk(PBC1_GameManager game) : Component
{
    public static SceneObject Over(PBC1_GameManager game)
    {
        SceneObject dusk = new Prop(Pictures.Dusk, name: "Dusk") { new Dusk(game) };
        (dusk.Alpha, dusk.IsFarOff) = (0, true);
        return dusk;
    }

    protected override void OnCreated() => game.Dispatcher.Subscribe<OnTimeUpdate>(time =>
    {
        float gone = 1 - Math.Clamp(time.Remainingtime / game.m_gameTime, 0, 1);
        Object.Alpha = gone * gone;
    });
}

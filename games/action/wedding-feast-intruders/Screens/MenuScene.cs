namespace Kelmo.Games.Casamento2;

/// <summary>Three guests, and somebody with a false beard.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Hall), Feast.BackTable(),
        Seated(Looks.Intruders[0], -375), Seated(Looks.Guests[1], -125), Seated(Looks.Guests[0], 125), Seated(Looks.Guests[5], 375),
        Feast.Table(),
        new StartMenu(new MenuController { m_nextScene = WeddingFeastIntruders.Tutorial, m_soundTrack = PBC2_AudioManager.m_theme }));

    public static SceneObject Seated(PBC2_GuestSettings who, float x, float y = -40, float scale = 1) => new("Guest", at: (x, y), scale)
    {
        new Flipbook(8, [.. who.Sprites]),
    };
}

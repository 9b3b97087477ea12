namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>On the roof in the morning: the friends have made their hole, and the mat hangs ready.</summary>
static class MenuScene
{
    const float Roof = -196;

    public static readonly AudioClip Music = Sounds.Music("laboratory", new Dress(Shift: -5, Pace: 0.97f, Lead: "guitar"));

    static readonly Picture town = Land.Wide(land =>
    {
        land.Sky(Mix(Pal.Sky, Lake, 0.15f), Pal.Sky, Mix(Pal.Sky, Milk, 0.6f), Linen);
        land.Clouds(Clear(Milk, 0.85f), (250, 300, 1.2f), (1060, 270, 1.4f));
        land.Hill(Mix(Lilac, Pal.Sky, 0.45f), 440, 400, 430, 390, 440);
        land.Put(pen => Buildings.TallHouse(pen, Mix(Linen, Milk, 0.3f), Brick), (120, 570, 1.2f), (1170, 570, 1.2f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (330, 560, 1.1f), (960, 560, 1.1f), (640, 540, 0.9f));
        land.Put(Growth.Palm, Olive, (470, 570, 0.9f), (820, 570, 0.8f));
        land.Grain();
    });

    public static void Build(Scene scene)
    {
        var white = new Cover();
        var menu = new JCP2_MenuManager { m_trilha = Music, m_onClickSong = Sounds.Effect("whoosh"), whiteTransition = white };
        scene.Add(
            new Prop(town),
            new Prop(Pictures.RoofWithHole, at: (0, Roof)),
            new Prop(Pictures.RopesToFriends, at: (0, Roof + 178)),
            new MatView(at: (0, Roof - 70), hangs: false),
            new Prop(Pictures.RoofEdge, at: (0, Roof)),
            new SceneObject("Friends") { Friends() },
            new Canvas { menu },
            new StartMenu(menu.OnPlayClick, menu.OnCloseClick),
            new Canvas { white });
    }

    static IEnumerable<SceneObject> Friends() => Cast.FourFriends.Select((friend, i) =>
    {
        float x = new[] { -470f, -318, 318, 470 }[i], y = Roof - (i is 1 or 2 ? 0 : 24);
        return new Person(friend with { InRight = null, HeldBehind = false }, at: (x, y), scale: 1.3f, Gesture.Pull, facesLeft: i > 1);
    });
}

namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>On the roof in the morning: the friends have made their hole, and the mat hangs ready.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("laboratory", new Dress(Shift: -5, Pace: 0.97f, Lead: "guitar"));

    public static void Build(Scene scene)
    {
        SceneObject white = new("White") { new Curtain(Milk) };
        (white.Active, white.Alpha) = (false, 0);
        var menu = new JCP2_MenuManager { m_trilha = music, m_onClickSong = Sounds.Effect("whoosh"), whiteTransition = white };
        scene.Add(
            new Prop(Scenery.VillageStreet),
            new Canvas { menu },
            new StartMenu(menu.OnPlayClick, menu.OnCloseClick),
            new Canvas { white });
    }
}

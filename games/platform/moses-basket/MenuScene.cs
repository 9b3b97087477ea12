namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Miriam stands among the reeds and doesn't let the basket out of her sight.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: -2, Pace: 1.08, Lead: "oud"));

    public static void Build(Scene scene) => scene.Add(
        Bank.Still(),
        new Person(Bank.Miriam, at: (-400, Bank.Foot), scale: Bank.PersonSize * 1.2f, Gesture.Wave, facesLeft: false),
        new Prop(Pictures.Basket, at: (230, -250), scale: 1.5f) { new Sway(4, 2.4f) },
        new Foreground(Front.Reeds, Corner.Right, Daylight.Night, size: 0.8f),
        new StartMenu(new MenuController { m_nextScene = MosesBasket.Lesson, m_soundTrack = Music }));
}

using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>All seven in a row, from the tallest to the smallest: who is the greatest?</summary>
static class MenuScene
{
    static readonly (float X, float Scale)[] row = [(-490, 1.95f), (-296, 1.7f), (-122, 1.4f), (32, 1.28f), (172, 1.18f), (306, 1.08f), (440, 0.95f)];

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Pictures.Room),
        Workshop.Beam(),
        .. Peoples.Select((person, i) => new Person(person.Figurine.Person,
            at: (row[i].X, -300), row[i].Scale, i == Peoples.Count - 1 ? Gesture.Wave : null, facesLeft: false)),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Workshop.Music }),
    ]);
}

namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Four heads in the grass: ox and cow find each other, then both frogs, and each couple goes to drink.</summary>
static class OD1_TutorialAnim
{
    static readonly (Animal He, Animal She)[] couples = [OD1_LevelSettings.Of(Animals.Ox), OD1_LevelSettings.Of(Animals.Frog)];

    public static SceneObject Make(Shore shore, Action begin)
    {
        var grid = new SceneObject("Grid");
        Gap cow = Place(0, couples[0].She, -420), frogMale = Place(1, couples[1].He, -140), ox = Place(0, couples[0].He, 140), frogFemale = Place(1, couples[1].She, 420);
        return new PairLesson(Texts.Get("tutorial"), begin, grid, (cow, ox), (frogFemale, frogMale))
        {
            Prepare = () =>
            {
                shore.Expect(couples);
                foreach (Gap gap in new[] { ox, cow, frogMale, frogFemale }) gap.Open();
            },
            Join = (one, other) => Gap.Meet(one, other, shore),
        };

        Gap Place(int id, Animal animal, float x)
        {
            var gap = new Gap(id, animal);
            grid.Add(new SceneObject("Place", at: (x, 62), scale: 1.7f) { gap });
            return gap;
        }
    }
}

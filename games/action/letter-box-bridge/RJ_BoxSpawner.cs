namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Lets boxes fall onto the bank. At least every sixth has the letter that is wanted.</summary>
public sealed class RJ_BoxSpawner : Component
{
    const float FirstSeconds = 5, Wide = 110, HeroWide = 100;
    const int Kinds = 6, Tries = 12;

    /// <summary>Where boxes can land and from how high they come, one for each stage.</summary>
    public required float[] min, max, yPosition, spawner;

    /// <summary>What may stand on a box that comes by chance.</summary>
    public required List<string> letters;

    public required Func<string, SceneObject> box;
    public required Func<SceneObject> redBox;

    /// <summary>Long enough to read each one, and too long for who waits until he runs into the right one.</summary>
    public float timeSpawn = 2.4f;

    /// <summary>So many boxes came since the last wanted letter; it comes again when they are more than <see cref="rightLetter"/>.</summary>
    public int count, rightLetter = 5;

    public required RJ_Kiro kiro;

    protected override void OnFirstFrame() => Run(Turns());

    IEnumerator<Wait> Turns()
    {
        yield return Wait.Seconds(FirstSeconds);
        while (true)
        {
            if (RJ_GameManager.instance.isPlaying) Drop();
            yield return Wait.Seconds(timeSpawn);
        }
    }

    void Drop()
    {
        int stage = RJ_GameManager.instance.idLevel;
        bool isRed = Chance.Whole(0, Kinds) == 0;
        SceneObject it = isRed ? redBox() : box(NextLetter());
        it.Position = new Vector2(FreePlace(stage, isRed), spawner[stage]);
        Object.Add(it);
        count++;
    }

    string NextLetter()
    {
        if (count <= rightLetter) return letters.GetRandomItem();
        count = 0;
        return RJ_UIController.instance.getNextLetter();
    }

    /// <summary>By chance, but where it hides no other box as far as possible, and a red one doesn't come down on Kiro's head.</summary>
    float FreePlace(int stage, bool isRed) => Enumerable.Range(0, Tries).Select(_ => Chance.Between(min[stage], max[stage])).MaxBy(x =>
    {
        float room = Object.Children.Select(other => MathF.Abs(other.X - x)).Append(Wide).Min();
        return isRed ? MathF.Min(room, MathF.Abs(kiro.Object.X - x) - HeroWide) : room;
    });
}

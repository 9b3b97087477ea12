/*
 * Runs the rows of balloons, from the tower section sliding in to the verdict on the chosen word.
 * StartLevel begins the first row; NextLevel then brings each further word, once the index behind
 * wordIndex has moved on, either to the balloons already there or to a new row. A tap reaches
 * SelectedWord through TB2_Balloon.Clicked, and VerifyWord judges what that stored. The list of
 * balloons holds just the row in play: it is empty while the tower rises, which closes CanChoose,
 * and older balloons stay on the tower as scenery.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Lets the tower grow, puts three children with their balloons on it, and judges the word that was chosen.</summary>
sealed class TB2_LevelController(SceneObject towerParent, SceneObject cloudParent, Func<int> wordIndex) : Component
{
    const int Rows = 3;
    /// <summary>
    /// RowAfter outlasts RiseSeconds by half a second, so a row is built on a tower at rest;
    /// children added during the slide would not sink with the others.
    /// </summary>
    const float RiseSeconds = 3, RowAfter = 3.5f, WavesFor = 3;

    /// <summary>What is far away sinks by so much less.</summary>
    const float CloudShare = 0.13f;

    readonly AudioClip rigth = Sounds.Effect("right"), wrong = Sounds.Effect("wrong"), chooseBalloon = Sounds.Effect("pop"), changeBalloon = Sounds.Effect("boing");

    static readonly Template smoke = Bursts.Smoke();

    readonly Words words = Words.Read();
    List<int> indexSpawner = [];
    List<TB2_Balloon> balloons = [];
    bool roll;

    public float yDistance => Pictures.SectionHeight;

    /// <summary>A balloon has been picked since the last verdict.</summary>
    public bool hasChosen { get; set; }

    public string choosenWord { get; private set; } = "";

    public Words Lists => words;

    public IReadOnlyList<TB2_Balloon> Balloons => balloons;

    public TB2_Balloon? Chosen { get; private set; }

    /// <summary>The game waits for a choice.</summary>
    public Func<bool> Listens { get; init; } = () => true;

    public bool CanChoose => balloons.Count == Rows && Listens();

    public void StartLevel()
    {
        balloons = [];
        Raise();
        BuildLater(Offered(0));
    }

    /// <summary>The next word comes to the same balloons, the one after it on a new row.</summary>
    public void NextLevel()
    {
        List<string> offered = Offered(wordIndex());
        Chosen = null;
        // StartLevel leaves roll false, so word 1 reuses the row of word 0, word 2 gets a new one,
        // word 3 reuses that, and so on in turn.
        if (roll)
        {
            balloons = [];
            Raise();
            BuildLater(offered);
        }
        else
        {
            // Has to come before the punch below, as it stops the tweens of each balloon.
            SetBallons();
            foreach (TB2_Balloon balloon in balloons)
            {
                Offer(balloon, Draw(offered));
                balloon.Object.PunchScale(new(0.15f), 0.4f, vibrato: 4);
                smoke.Copy(at: balloon.Holder.WorldPosition + new Vector2(0, 90));
            }
        }
        roll = !roll;
    }

    /// <summary>
    /// The number is both the index in the row and the balloon's own number; Build keeps the two
    /// equal by adding the balloons in order.
    /// </summary>
    public void SelectedWord(int number)
    {
        (hasChosen ? changeBalloon : chooseBalloon).Play();
        hasChosen = true;
        for (int i = 0; i < balloons.Count; i++)
        {
            bool isPicked = i == number;
            balloons[i].Object.ScaleTo(isPicked ? 1.2f : 1, 0.5f);
            balloons[i].Picture.FadeTo(isPicked ? 1 : 0.5f, 0.5f);
            if (isPicked) balloons[i].Object.ToFront();
            else balloons[i].Holder.Do(Gesture.Idle);
        }
        Chosen = balloons[number];
        choosenWord = Chosen.Word;
        Chosen.Holder.Do(Gesture.Wave);
    }

    /// <summary>
    /// Needs a choice made since the last NextLevel, which sets Chosen to null.
    /// </summary>
    public bool VerifyWord(string word)
    {
        bool isRight = word == choosenWord;
        Chosen!.Holder.Do(isRight ? Gesture.Cheer : Gesture.Oops);
        (isRight ? rigth : wrong).Play();
        return isRight;
    }

    /// <summary>Whoever speaks that language waves back: he has understood.</summary>
    public void Answer(string language)
    {
        if (hasChosen || !CanChoose || balloons.FirstOrDefault(balloon => balloon.Holder.Language == language)?.Holder is not Speaker friend) return;
        friend.Do(Gesture.Wave);
        // A choice made within these three seconds has set its own gestures, so they are then left
        // alone.
        Object.Later(WavesFor, () => { if (!hasChosen) friend.Do(Gesture.Idle); });
    }

    /// <summary>As if nobody had chosen.</summary>
    public void SetBallons()
    {
        foreach (TB2_Balloon balloon in balloons)
        {
            // A growth or fade still running would overwrite the values set here.
            balloon.Object.StopTweens();
            balloon.Object.Scale = Vector2.One;
            balloon.Picture.StopTweens();
            balloon.Picture.Alpha = 1;
            balloon.Holder.Do(Gesture.Idle);
        }
    }

    /// <summary>
    /// Reads the index when called, which for a new row is 3.5 seconds after its languages were
    /// listed, so the index must not move in between.
    /// </summary>
    void Offer(TB2_Balloon balloon, string language) => balloon.Offer(language, words[language][wordIndex()]);

    /// <summary>Three languages for each word; one of them is the sentence's.</summary>
    static List<string> Offered(int word)
    {
        string first = Words.Own == "en" ? "pt" : "en";
        return word switch
        {
            0 => [first, "al", "es"],
            1 => ["es", "ar", "al"],
            2 => ["jp", "cn", "al"],
            3 or 7 or 9 => ["es", "en", "al"],
            4 => ["cn", "jp", "ar"],
            5 => ["ar", "jp", "al"],
            6 => ["jp", "ar", "cn"],
            8 => ["cn", "ar", "al"],
            10 => ["en", "pt", "es"],
            _ => [],
        };
    }

    /// <summary>We go up with the builders: what is finished sinks, and so do the clouds.</summary>
    void Raise()
    {
        // Starts one section above its place and takes part in the loop below, so it comes to rest
        // at Foot; the first child stays put.
        towerParent.Add(new Prop(Pictures.Section, at: (0, Pictures.Foot + yDistance)));
        foreach (SceneObject part in towerParent.Children.Skip(1)) part.SlideTo(part.Position - new Vector2(0, yDistance), RiseSeconds, Ease.InOutSine);
        foreach (SceneObject cloud in cloudParent.Children.Skip(1))   // they fly on meanwhile
            cloud.Change(cloud.Y, cloud.Y - yDistance * CloudShare, RiseSeconds, y => cloud.Y = y, Ease.InOutSine);
    }

    void BuildLater(List<string> offered) => Object.Later(RowAfter, () => Build(offered));

    void Build(List<string> offered)
    {
        fillIndexList();
        var row = new List<TB2_Balloon>();
        for (int i = 0; i < Rows; i++)
        {
            int slot = Draw(indexSpawner);
            bool isMirrored = slot == 2;
            var balloon = new TB2_Balloon(i, this, holderAt: Pictures.Slot(i, slot), isMirrored);
            Offer(balloon, Draw(offered));
            towerParent.Add(balloon.Holder);
            towerParent.Add(new SceneObject($"Balloon {i + 1}", at: balloon.Holder.Position + Pictures.Balloon(isMirrored)) { balloon });
            balloon.Holder.FadeTo(1, 1);
            row.Add(balloon);
        }
        balloons = row;
    }

    void fillIndexList() => indexSpawner = [0, 1, 2];

    /// <summary>
    /// Takes the drawn item out of the list it is given, so no slot and no language comes twice
    /// among three balloons; the list must not be empty.
    /// </summary>
    static T Draw<T>(List<T> from)
    {
        int at = Chance.Whole(0, from.Count);
        T drawn = from[at];
        from.RemoveAt(at);
        return drawn;
    }
}

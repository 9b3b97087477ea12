/*
 * Measures in two ways how long a lesson talks. The first test adds up the seconds from the texts,
 * for each lesson, in both age groups and every language; the second plays lesson 24 and takes the
 * time while somebody listens. Both hold the result against Most, and both allow TapSeconds of
 * silence before a tap, so that their figures can be compared.
 */
using Kelmo.Games.LessonPlatformer;
using Managers;
using Npc;
using PlayerScripts;

namespace Kelmo.Tests.Games;

/// <summary>A child wants to play. What is counted is what somebody hears who listens to each word, and taps only then.</summary>
public sealed class LessonTalkTime
{
    const float Most = 75, TapSeconds = 0.1f;

    /// <summary>
    /// A tap here leads on and hits no answer: those are centred 432 to either side and 376 wide,
    /// so they begin 244 from the middle.
    /// </summary>
    static readonly System.Numerics.Vector2 middle = new(0, 60);

    public static TheoryData<int> Lessons => LessonFiles.Lessons;

    [Theory, MemberData(nameof(Lessons))]
    public void A_lesson_talks_little(int number)
    {
        using var world = new World();
        Lesson lesson = Lesson.Read(number);
        float play = Course.Of(lesson, Stock.Read()).Parts.Sum(part => LessonPlatformerWays.SecondsOf(part.Passage.Key));
        foreach (int age in new[] { 3, 4 })
            foreach (var language in Enum.GetValues<LocalizationLanguage>())
            {
                // Has to be set before anything is added up, because Now and the length of the
                // speech depend on it.
                LocalizationManager.Instance.CurrentLanguage = language;
                // Left out is whatever is called after Kiro, be it all that a person says or only
                // a last line: he runs on meanwhile, so nobody waits for it.
                IEnumerable<Sentence> said = lesson.People.Where(person => !person.IsPassed(age))
                    .SelectMany(person => person.For(age).Where(line => !person.IsCalledAfter(line)));
                float talk = Doctor(lesson) + said.Sum(line => Seconds(line, age));
                Assert.True(talk <= Most, $"lesson {number}, age group {age}, {language}: {talk:0.0} s of talk");
                // With the full 75 s of talk, a lesson would need at least 112.5 s of play: 112.5
                // / 187.5 = 0.6.
                Assert.True(play / (play + talk) >= 0.6f, $"lesson {number}, age group {age}, {language}: {play:0} s of play, {talk:0} s of talk");
            }
    }

    /// <summary>Plays lesson 24 as such a child, and looks at the clock.</summary>
    [Theory, InlineData(3), InlineData(4)]
    public void Who_listens_to_all_of_it_needs_no_longer_than_that(int age)
    {
        using Play play = LessonPlatformerTests.Open(24);
        AppController.USER_AGE = age;
        var dialogue = play.Find<DialogueScript>();
        var listens = TimeSpan.Zero;
        double silentSince = 0;
        int met = 0;
        while (Scenes.Find<CongratulationsController>() is null)
        {
            double before = Time.Now;
            bool isTold = dialogue.currentPhase == DialogueScript.DialoguePhase.Typing;
            NpcDialogue talk = play.Find<NpcDialogue>();
            // Moves along as long as a voice is heard, so a pause shorter than TapSeconds between
            // two voices brings no tap.
            if (Scenes.FindAll<SpokenText>().Any(it => it.IsSpeaking)) silentSince = Time.Now;
            bool wantsToTap = Time.Now - silentSince >= TapSeconds;
            if (dialogue.currentPhase == DialogueScript.DialoguePhase.Standby) dialogue.Touch();
            else if (isTold || talk.dialogueStarted)
            {
                // While a question is introduced or typed, or its answer is looked at, Right is
                // null and the child just waits.
                if (!wantsToTap || (talk.isAnswering && talk.Right is null)) play.Frame();
                else if (talk.Right is { } right) play.Tap(right.Card);
                else play.Tap(middle);
                // Only passes with a told scene or a talk are counted; running and standby are
                // not.
                listens += TimeSpan.FromSeconds(Time.Now - before);
            }
            else
            {
                PlayerCollider kiro = play.Find<PlayerCollider>();
                if (kiro.gameStarted && met < 3)
                    kiro.Object.WorldPosition = Scenes.FindAll<NpcScript>().First(it => it.myAttributes.npcId == met).Object.WorldPosition;
                // Passes 0, 1 and 2 bring Kiro to one person each, the fourth ends the lesson.
                // Since met goes on rising, that happens once, and before the game starts it stays
                // 0.
                if (kiro.gameStarted && met++ == 3) LessonEvents.LessonEnds.Raise();
                play.Wait(0.5f);
            }
        }
        // The lower bound shows that the talks really were heard: a run that skipped them would
        // otherwise pass.
        Assert.InRange(listens.TotalSeconds, 40, Most);
    }

    static float Doctor(Lesson lesson)
    {
        var equipment = new Equipment(lesson.Number);
        string[] all =
        [
            lesson.Before[0].Now, lesson.After[0].Now, ThemeBook.Of((AppConstants.Theme)lesson.Number).Film.TakeHome.Now,
            equipment.Won is int won ? string.Format(null, Texts.Get("won"), Equipment.NameOf(won)) : "",
        ];
        // Without a prize its text is empty and drops out, or it would still cost the time of a
        // tap.
        return all.Where(it => it != "").Sum(Seconds);
    }

    /// <summary>Below 8 years both answers are heard, later they are read.</summary>
    static float Seconds(Sentence line, int age)
    {
        float said = Seconds(line.Words.Now);
        if (line.Asks is null) return said;
        // QuestionSeconds adds 1.5 + 1.1 + 0.2 + 0.2 = 3 s for the title and the pauses after the
        // answer.
        return said + NpcDialogue.QuestionSeconds + line.Asks.Answers.Take(2).Sum(answer => Answer(answer.Text.Now));

        float Answer(string text) => Bystander.IsReadTo(age) ? Spoken(text) : Standalone.TypeWriter.LetterSeconds * text.Length;
    }

    /// <summary>
    /// Voice and typing run side by side, so the longer one counts: 3 s of speech over 2 s of
    /// typing make 3.1 s with the tap.
    /// </summary>
    static float Seconds(string words) => TapSeconds + MathF.Max(Spoken(words), Standalone.TypeWriter.LetterSeconds * words.Length);

    static float Spoken(string words) => Texts.Speech(words).Seconds;
}

/*
 * Tests how a Narrator turns text into a Wave through an ISpeaker, and how it keeps the clips in a
 * folder. Most tests give it the Parrot, which hums and notes each text it is asked for, so the
 * number of texts heard tells whether a clip was used again. SoundFolder.Tidy and Pronunciation
 * are tried directly. Tests that need real speech are skipped on machines without it.
 */
using System.Runtime.CompilerServices;
using Sound;

namespace Kelmo.Tests.Sound;

public sealed class NarratorTests : IDisposable
{
    /// <summary>
    /// The test runner makes a new object for each test, so each starts with an empty folder of its
    /// own, which Dispose deletes.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-speech").FullName;

    [Fact]
    public void A_text_is_spoken_once_and_without_its_formatting()
    {
        var speaker = new Parrot();
        var narrator = new Narrator(folder, speaker);
        Wave first = narrator.Say("<b>Noah</b> [[build]] an ark\n", Tongue.English), second = narrator.Say("<b>Noah</b> [[build]] an ark\n", Tongue.English);
        Assert.Equal(["Noah build an ark"], speaker.Heard);
        Assert.Equal(first.Left, second.Left);
        Assert.InRange(first.Seconds, 0.9, 1.3);                      // the parrot's second, and a breath
        // The same words in another tongue need a clip of their own, so the parrot is asked a
        // second time.
        narrator.Say("Noah build an ark", Tongue.Spanish);
        Assert.Equal(2, speaker.Heard.Count);
    }

    /// <summary>
    /// A text is lowered only when all its words are in capitals, so "The word JESUS" stays, and so
    /// does a single letter. The small b of a tag must not count as a small letter.
    /// </summary>
    [Theory]
    [InlineData("TELL US, JOÃO!", "tell us, joão!")]                   // else the voice says "U. S."
    [InlineData("<b>LEVEL</b> 3", "level 3")]
    [InlineData("A", "A")]
    [InlineData("The word JESUS", "The word JESUS")]
    public void What_is_written_in_capitals_is_said_as_words(string text, string said)
    {
        var speaker = new Parrot();
        new Narrator(folder, speaker).Say(text, Tongue.English);
        Assert.Equal([said], speaker.Heard);
    }

    /// <summary>Games wait for the end of a text: silence takes as long as the words would.</summary>
    [Fact]
    public void A_speaker_that_fails_leaves_a_fitting_silence()
    {
        Wave wave = new Narrator(folder, new Parrot { Works = false }).Say("One, two, three.", Tongue.English);
        Assert.InRange(wave.Seconds, 1.5, 4);
        Assert.False(wave.Left.ContainsAnyExcept(0));
        // Without folder and speaker the length is the same, so it comes from the text alone.
        Assert.Equal(wave.Seconds, new Narrator(null, null).Say("One, two, three.", Tongue.English).Seconds);
    }

    [Fact]
    public void A_damaged_clip_and_a_folder_that_cannot_be_written_are_no_hindrance()
    {
        var speaker = new Parrot();
        new Narrator(folder, speaker).Say("Hello", Tongue.English);
        // Assert.Single also shows that the first call left exactly one file.
        File.WriteAllText(Assert.Single(Directory.GetFiles(folder)), "broken");
        // A new narrator has nothing in memory and must go to the broken file, find it useless and
        // ask the speaker again.
        Assert.True(new Narrator(folder, speaker).Say("Hello", Tongue.English).Left.ContainsAnyExcept(0));
        // This path leads through a file, so no folder can be made there.
        Assert.True(new Narrator(Path.Combine(Directory.GetFiles(folder)[0], "in a file"), speaker).Say("Hello", Tongue.English).Left.ContainsAnyExcept(0));
        Assert.Equal(3, speaker.Heard.Count);
    }

    [Fact]
    public void The_clips_used_longest_ago_make_room()
    {
        var narrator = new Narrator(folder, new Parrot());
        foreach (string text in new[] { "one", "two", "three" }) narrator.Say(text, Tongue.English);
        string[] clips = Directory.GetFiles(folder);
        // The time of writing stands for the last use: clips[0] is the newest, clips[2] is two
        // days old.
        for (int i = 0; i < 3; i++) File.SetLastWriteTimeUtc(clips[i], DateTime.UtcNow.AddDays(-i));
        // All hums are equally long, so there is room for exactly two clips and the third must go.
        SoundFolder.Tidy(folder, 2 * new FileInfo(clips[0]).Length);
        Assert.Equal(clips[..2].Order(), Directory.GetFiles(folder).Order());
    }

    /// <summary>Whoever names a folder with --data may have music of his own there, much larger than all of ours.</summary>
    [Fact]
    public void What_was_left_half_written_is_thrown_away_but_nothing_of_the_family_s()
    {
        string Of(string name) => Path.Combine(folder, name);
        // Both .new files are unfinished clips. The old one is given up, while the fresh one may
        // still be in the making and has to stay.
        string whole = Of(SoundFolder.NameOf("a") + ".wav"), left = whole + ".76.new", begun = whole + ".77.new";
        string[] stay = [whole, begun, Of("Grandma sings.mp3"), Of("Wedding speech.docx"), Of("Lullaby.wav")];
        foreach (string file in stay.Append(left))
        {
            File.WriteAllText(file, "la");
            if (file != begun) File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(-1));
        }
        // Each file has 2 bytes, so the five that stay have 10, more than the 6 allowed. They stay
        // because the family's files don't count towards the limit.
        SoundFolder.Tidy(folder, most: 6);
        Assert.Equal(stay.Order(), Directory.GetFiles(folder).Order());
    }

    /// <summary>Every text goes to the system's own speech program, whatever signs it holds.</summary>
    [FactWithSpeech]
    public void The_system_speaks_all_three_languages()
    {
        var narrator = new Narrator(null, Narrator.Find());
        // The second text begins like an option of a command line and must still be read aloud.
        // The length may be from half to twice the estimate.
        foreach (var (text, tongue) in new[] { ("João comeu pão.", Tongue.Portuguese), ("--stdout; it's \"Jonah\", you know?", Tongue.English), ("¡El niño cantó!", Tongue.Spanish) })
            Assert.InRange(narrator.Say(text, tongue).Seconds / Narrator.Estimate(text, tongue), 0.5, 2);
    }

    /// <summary>Many desktops have only the library. Who installs the program later keeps the clips.</summary>
    [Fact]
    public void The_library_speaks_like_the_program_also_when_many_texts_come_at_once()
    {
        Assert.SkipUnless(EspeakLibrary.There && EspeakSpeaker.Path is not null, "This machine lacks the free speech program or its library.");
        (string Text, Tongue Tongue)[] texts =
        [
            ("João comeu pão. Depois, dormiu!", Tongue.Portuguese), ("Elisha's friend Naaman, you know? Shh!", Tongue.English), ("¡El niño cantó! ¿Quién más?", Tongue.Spanish),
        ];
        var library = new Narrator(null, new EspeakLibrary());
        // One library narrator serves all threads at once. Twelve rounds over three texts speak
        // each text four times.
        Parallel.For(0, 12, i =>
        {
            var (text, tongue) = texts[i % texts.Length];
            using Wave spoken = library.Say(text, tongue), program = new Narrator(null, new EspeakSpeaker(EspeakSpeaker.Path)).Say(text, tongue);
            Assert.Equal(program.Seconds, spoken.Seconds, 0.1);
            Assert.True(spoken.Left.ContainsAnyExcept(0));
        });
    }

    /// <summary>Small children hear short texts most: letters, answers, praise.</summary>
    [FactWithSpeech]
    public void A_word_is_as_loud_as_a_story()
    {
        var narrator = new Narrator(null, Narrator.Find());
        foreach (string text in new[] { "A", "Look!", "Well done!", "Shh!", "Hi! I’m Peter.", "Noah built an ark, and all the animals came in, two by two, before the rain began." })
        {
            using Wave spoken = narrator.Say(text, Tongue.English);
            // From a single letter to a long sentence, each may be half a decibel off at most.
            Assert.Equal(Narrator.Loudness, 10 * Math.Log10(Master.PowerOfWords(spoken)) - 0.691, 0.5);
        }
    }

    /// <summary>
    /// A noise gets a space before its brackets, a name does not, and "Elisha's" is replaced
    /// together with its ending. "Job" stays as it is, both as work and as a Spanish name.
    /// </summary>
    [Theory]
    [InlineData(Tongue.English, "Shh! Elisha's friend Naaman has a good job.", " [[SSSS]]! [[Il'aIS@z]] friend [[n'eI@m@n]] has a good job.")]
    [InlineData(Tongue.English, "Psst! The Levites, mmm...", " [[pssst]]! The [[l'i:vaIts]],  [[mmmmmm]]...")]
    [InlineData(Tongue.Spanish, "¡Shh! Job duerme.", "¡ [[SSSS]]! Job duerme.")]
    public void Noises_and_names_are_given_to_the_free_voice_as_sounds(Tongue tongue, string text, string given) =>
        Assert.Equal(given, Pronunciation.Of(text, tongue));

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>Says everything as a hum of one second.</summary>
    sealed class Parrot : ISpeaker
    {
        public List<string> Heard { get; } = [];

        public bool Works { get; init; } = true;

        /// <summary>
        /// The same for each tongue, so a clip must be told apart by its tongue and not by the
        /// voice alone.
        /// </summary>
        public string Voice(Tongue tongue) => "parrot";

        /// <summary>
        /// The text is noted even when speaking fails; then no file is written and the answer is
        /// false.
        /// </summary>
        public bool Speak(string text, Tongue tongue, string file)
        {
            Heard.Add(text);
            var hum = new Wave(Wave.Rate);
            for (int i = 0; i < hum.Length; i++) hum.Left[i] = hum.Right[i] = 0.3f * Exact.Wave(i / 200.0);
            if (Works) File.WriteAllBytes(file, hum.ToWav());
            return Works;
        }
    }

    /// <summary>
    /// Looks for a speaker when the attribute is made, and a reason in Skip keeps the test from
    /// running. The caller's file and line are handed on so that the test is found at its own
    /// place.
    /// </summary>
    sealed class FactWithSpeech : FactAttribute
    {
        public FactWithSpeech([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line) =>
            Skip = Narrator.Find() is null ? "This machine has no speech program." : null;
    }
}

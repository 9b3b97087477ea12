/*
 * Makes each tune and effect and measures its samples against the length, loudness and peak it
 * should have. Further tests change a tune's dress and see what follows, and give the Tune reader
 * texts with mistakes.
 */
using System.Collections.Concurrent;
using Sound;

namespace Kelmo.Tests.Sound;

/// <summary>Nobody listens to every sound after a change, so they are measured.</summary>
public sealed class SoundKitTests
{
    [Fact]
    public void Every_tune_and_effect_has_its_length_and_loudness_and_ends_without_a_click()
    {
        // The checks run on several threads at once, which a plain list would not bear.
        var faults = new ConcurrentBag<string>();
        void Check(string name, Wave made, int length, double loudness, bool loop)
        {
            using Wave wave = made;
            float peak = 0, step = 0;
            for (int i = 0; i < wave.Length; i++)
            {
                peak = Math.Max(peak, Math.Max(Math.Abs(wave.Left[i]), Math.Abs(wave.Right[i])));
                // The largest jump between two neighbouring samples, needed below to judge a loop.
                if (i > 0) step = Math.Max(step, Math.Abs(wave.Left[i] - wave.Left[i - 1]));
            }
            // Turns power into decibels: a power of 0.01 gives -20 - 0.691 = -20.691.
            double measured = 10 * Math.Log10(Master.Power(wave)) - 0.691;
            if (wave.Length != length) faults.Add($"{name} has {wave.Length} samples, not {length}");
            if (peak > Master.Ceiling) faults.Add($"{name} has a peak of {peak:0.00}");
            // Written with "not" so that a measurement that is no number is a fault too; "greater
            // than 1.5" would let it pass.
            if (!(Math.Abs(measured - loudness) <= 1.5)) faults.Add($"{name} has a loudness of {measured:0.0}, not {loudness}");
            // In a loop the last sample runs into the first, so that jump may be as large as the
            // largest inside. Anything else must end within 0.001 of where it began.
            if (Math.Abs(wave.Left[0] - wave.Left[^1]) > (loop ? step : 0.001f)) faults.Add($"{name} clicks at the end");
        }
        Parallel.ForEach(Tunes.Names.Select(name => Tunes.Get(name)), tune => Check(tune.Name, Band.Play(tune), tune.Length, Band.Loudness(tune), tune.Round));
        Parallel.ForEach(Effects.All.Values, effect => Check(effect.Name, effect.Make(), effect.Length, effect.Loudness, effect.Loop));
        Assert.Empty(faults);
    }

    [Fact]
    public void A_tune_in_other_clothes_has_another_length_and_tone()
    {
        Tune plain = Tunes.Get("fanfare"), dressed = Tunes.Get("fanfare", new Dress(Shift: 3, Pace: 1.25, Lead: "glock"));
        // What Once measures is taken off both lengths, and only the rest follows the pace: 10
        // seconds become 8.
        Assert.Equal((plain.Seconds - plain.Once!.Value) / 1.25, dressed.Seconds - dressed.Once!.Value, 0.001);
        // Notes of a drum have no pitch to shift, so they count as 0 on both sides.
        Assert.Equal(plain.Notes.Select(n => n.Drum == ' ' ? n.Midi + 3 : 0), dressed.Notes.Select(n => n.Drum == ' ' ? n.Midi : 0));
        Assert.NotSame(Sounds.Music("fanfare"), Sounds.Music("fanfare", new Dress(Shift: 3)));
        // Two dresses made separately but alike must lead to the same sound, so they are compared
        // by value.
        Assert.Same(Sounds.Music("fanfare", new Dress(Shift: 3)), Sounds.Music("fanfare", new Dress(Shift: 3)));
    }

    [Theory]
    [InlineData("part A\nflute | c", "line 3")]
    [InlineData("use a flute\npart A\na | c h", "line 4, bar 1")]
    [InlineData("use a flute\npart A\na | (c d", "bracket")]
    [InlineData("use a kazoo", "kazoo")]
    public void A_mistake_in_a_tune_is_named(string text, string named) =>
        Assert.Contains(named, Assert.Throws<FormatException>(() => new Tune("draft", "play A\n" + text)).Message);
}

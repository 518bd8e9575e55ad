/** Stars and words that guests have left, by model and year. New cars have none yet. */
export const REVIEWS: Record<string, readonly (readonly [stars: number, text: string])[]> = {
  'Myvi 2022': [[4, 'A good car. We met ten minutes late, but he had called before.']],
  'City 2023': [
    [4, 'Comfortable for five hours to Johor. Level B2 took me a while to find.'],
    [5, 'Quiet, spotless, and the child seat was in already.'],
  ],
  'X70 2021': [
    [5, 'Two prams, four suitcases, and still room for the durian.'],
    [4, 'Strong on the hills. Thirsty, though.'],
    [5, 'Kavitha waited for us, although our flight was late.'],
  ],
  'Axia 2019': [
    [4, 'A few scratches, all of them in the photos. Started every morning.'],
    [5, 'The cheapest way to get my mother to her check-ups.'],
    [4, 'No boot to speak of, but you can park it anywhere.'],
  ],
  'Vios 2020': [
    [5, 'Picked it up right at the ferry. The laksa tip was worth the trip alone.'],
    [4, 'Smooth car. The smart tag was nearly empty.'],
  ],
  'D-Max 2021': [[5, 'Moved a whole flat in one afternoon.']],
  '420i 2020': [[5, 'We drove to our wedding in it. Everybody thought it was ours.']],
  'Bezza 2022': [
    [4, 'Ravi was in a hurry, but all was ready.'],
    [5, 'Off the train and on the road in five minutes.'],
    [5, 'KL to Melaka and back, and the tank was still half full.'],
  ],
  'Jazz 2019': [
    [4, 'My bicycle fits, as promised. The radio has its moods.'],
    [5, 'Handy for half a day in town.'],
  ],
  'Yaris 2021': [[4, 'Nothing to complain about.']],
  'X50 2022': [[5, 'The camera saved me in the car park at Pavilion.']],
  'Ioniq 5 2023': [
    [5, 'My first electric car. He showed me how to charge it.'],
    [5, 'So quiet that the baby slept all the way.'],
  ],
  'Corolla Cross 2022': [[5, 'Ipoh and back on one tank. True!']],
  'Vario 2021': [[4, 'Both helmets were clean. Bring your own raincoat.']],
  'Innova 2020': [
    [4, 'Grandmother got in without help, which says it all.'],
    [5, 'Seven of us to Cameron Highlands, and nobody quarrelled.'],
  ],
  'Aruz 2021': [[4, 'It does climb to Genting, if you give it time.']],
  'Serena 2022': [[5, 'The children opened the doors all day long.']],
  'Exora 2018': [
    [3, 'The air conditioning is weak in the last row.'],
    [4, 'Old but honest, like its host.'],
  ],
  'CX-5 2021': [[5, 'The best car I have rented here.']],
  'Hilux 2020': [[4, 'Did the job. Hard springs when it is empty.']],
  'Myvi 2018': [
    [4, 'Ask for the list of hawker stalls.'],
    [5, 'Delivered more than its price: three beaches in one day.'],
  ],
  'Avanza 2022': [
    [5, 'AC-nya dingin sampai belakang. Anak-anak betah.'],
    [5, 'Pak Agus ramah dan datang tepat waktu.'],
  ],
  'Brio 2021': [
    [4, 'Irit, tapi bagasinya kecil.'],
    [5, 'Cocok untuk jalanan sempit di Jakarta.'],
  ],
  'Pajero Sport 2020': [[5, 'Sopirnya hafal semua jalan tikus.']],
  'Ertiga 2021': [
    [5, 'Dijemput di bandara, langsung ke pantai.'],
    [5, 'Papan selancar aman di atap. Pasti sewa lagi.'],
  ],
  'Gran Max 2019': [[4, 'Muat satu tim futsal dengan semua tasnya.']],
  'Innova Zenix 2023': [[5, 'Senyap sekali, seperti naik kereta.']],
};
